import { RankStruct } from '@/player/Rank/Rank.messages';
import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KeyLongValue, PlayerBaseStrut, TeamDataStruct } from '@/protocol/structs';

/** A stage of a run, and when it ends. */
export const CampStageTime = message('CampStageTime', {
  stage: int(1),
  stageEnd: int(2),
  /** During the knock-out its round and until when one can bet, as "8_1772416800". */
  extra: text(3),
});
export type CampStageTime = Of<typeof CampStageTime>;

/** A player in a match. */
export const CampTeamData = message('CampTeamData', {
  baseInfo: one(1, PlayerBaseStrut),
  team: one(2, TeamDataStruct),
  /** What the asking player has bet on him; below zero once it is lost. */
  mySupport: int(3),
  /** How many have. */
  supportNum: int(4),
  winCount: int(5),
  lossCount: int(6),
  jifen: int(7),
});
export type CampTeamData = Of<typeof CampTeamData>;

export const CampBattleData = message('CampBattleData', {
  /** 9 for the preliminaries, else the round of the knock-out. */
  type: int(1),
  oneTeam: one(2, CampTeamData),
  twoTeam: one(3, CampTeamData),
  result: int(4),
  reportId: int(5),
});
export type CampBattleData = Of<typeof CampBattleData>;

export const CampWinnerData = message('CampWinnerData', { camp: int(1), baseInfo: one(2, PlayerBaseStrut) });
export type CampWinnerData = Of<typeof CampWinnerData>;

/** A new stage, or a new round. */
export const SC_31650 = message('SC_31650', { time: one(1, CampStageTime) });
/** The player has signed up. */
export const SC_31652 = message('SC_31652', { camp: int(1) });
/** The player's match in the preliminaries, and when the next one begins. */
export const SC_31654 = message('SC_31654', { startTime: int(1), campBattleData: one(2, CampBattleData) });

export const CS_31655 = message('CS_31655', { camp: int(1) });
export const SC_31656 = message('SC_31656', {
  ranks: repeated(1, RankStruct),
  myRank: int(2),
  point: int(3),
});

export const CS_31657 = message('CS_31657', { camp: int(1) });
/** The knock-out of a camp: 4 matches, then 6, then 7. */
export const SC_31658 = message('SC_31658', { camp: int(1), battleData: repeated(2, CampBattleData) });

/** Bets on a side of a match. */
export const CS_31659 = message('CS_31659', { camp: int(1), index: int(2), num: int(3), teamId: int(4) });
export const SC_31660 = message('SC_31660', { index: int(1), battleData: one(2, CampBattleData) });

/** The player's matches in the preliminaries. */
export const SC_31662 = message('SC_31662', { battleData: repeated(1, CampBattleData) });

/** The overlords; with a sign they are new. */
export const SC_31664 = message('SC_31664', { sign: int(1), winner: repeated(2, CampWinnerData) });

/** What the player has to know at his arrival. */
export const SC_31666 = message('SC_31666', { camp: int(1), signCamp: int(2), stage: one(3, CampStageTime) });
export const SC_31668 = message('SC_31668', { signCamp: int(1), stage: one(2, CampStageTime) });

/** The player's strength in each camp, and the pet that leads him there. */
export const SC_31670 = message('SC_31670', {
  campList: repeated(1, KeyLongValue),
  campGenerals: repeated(2, KeyLongValue),
});

/** A spectator says something. */
export const CS_31675 = message('CS_31675', { msg: text(1) });
export const SC_31676 = message('SC_31676', { hid: int(1), msg: text(2) });
