import { int, one, repeated, text } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut, TeamDataStruct } from '@/protocol/structs';

/** Where the tournament is: `Stage`, 64 or 8 for the groups or the last eight, and when the stage ends. */
export const StageTime = message('StageTime', { stage: int(1), type: int(2), leftTime: int(3) });
export type StageTime = Of<typeof StageTime>;

/** How the player stands in the tournament. */
export const PersonChampionInfo = message('PersonChampionInfo', {
  join: int(1),
  myRank: int(2),
  historyRank: int(3),
  /** His place in the score arena, which admits. */
  arenaRank: int(4),
  /** The coins that he can bet. */
  guessPoint: int(5),
  /** What his last guess of the podium has earned. */
  getPoint: int(6),
  group: int(7),
});
export type PersonChampionInfo = Of<typeof PersonChampionInfo>;

export const ChampionTeamData = message('ChampionTeamData', {
  baseInfo: one(1, PlayerBaseStrut),
  team: one(2, TeamDataStruct),
});
export type ChampionTeamData = Of<typeof ChampionTeamData>;

export const ChampionBattleData = message('ChampionBattleData', {
  round: int(1),
  group: int(2),
  /** Nobody while the match before it isn't decided. */
  oneTeam: one(3, ChampionTeamData),
  twoTeam: one(4, ChampionTeamData),
  result: int(5),
  reportId: int(6),
  /** For the first side, in hundredths. */
  support: int(7),
  stageTime: one(8, StageTime),
  /** What the player has bet, or won by it; 0 when it is lost. */
  guessPoint: int(9),
});
export type ChampionBattleData = Of<typeof ChampionBattleData>;

/** How many have guessed somebody for a place. */
export const GuessNum = message('GuessNum', { guessRank: int(1), num: int(2) });
export const GuessStruct = message('GuessStruct', {
  guessPeronData: one(1, PlayerBaseStrut),
  guessNum: repeated(2, GuessNum),
});
export type GuessStruct = Of<typeof GuessStruct>;
export const MyGuessStruct = message('MyGuessStruct', { guessRank: int(1), guess: one(2, GuessStruct) });
export type MyGuessStruct = Of<typeof MyGuessStruct>;

const words = { msg: text(1), name: text(2), zoneId: int(3) };
export const ChampionChatMsg = message('ChampionChatMsg', words);
export type ChampionChatMsg = Of<typeof ChampionChatMsg>;

/** What somebody has drawn from a packet. */
export const ChampionRedReward = message('ChampionRedReward', {
  baseInfo: one(1, PlayerBaseStrut),
  reward: one(2, ItemStruct),
});
export type ChampionRedReward = Of<typeof ChampionRedReward>;

export const ChampionRedPacket = message('ChampionRedPacket', {
  baseInfo: one(1, PlayerBaseStrut),
  joinNum: int(2),
  join: int(3),
  endTime: int(4),
  myReward: one(5, ChampionRedReward),
  round: int(6),
  group: int(7),
});
export type ChampionRedPacket = Of<typeof ChampionRedPacket>;

export const GroupRedRecord = message('GroupRedRecord', {
  round: int(1),
  records: repeated(2, ChampionRedReward),
});
export type GroupRedRecord = Of<typeof GroupRedRecord>;

export const SC_31102 = message('SC_31102', {
  stage: one(1, StageTime),
  /** When the next tournament begins. */
  nextTime: int(2),
  nextTimeEnd: int(3),
  /** The best four of the last one. */
  ranks: repeated(4, PlayerBaseStrut),
  personInfo: one(5, PersonChampionInfo),
  finalRank: int(6),
});

export const SC_31104 = message('SC_31104', {
  myGuss: repeated(1, MyGuessStruct),
  myOldGuss: repeated(2, MyGuessStruct),
  gussList: repeated(3, GuessStruct),
  chatMsg: repeated(4, ChampionChatMsg),
});

/** Says something to all who watch. */
export const CS_31105 = message('CS_31105', { msg: text(1) });
export const SC_31106 = message('SC_31106', words);

export const CS_31107 = message('CS_31107', { hid: int(1), rank: int(2) });
export const SC_31108 = message('SC_31108', { myGuss: repeated(1, MyGuessStruct) });

/** The matches in which the player has fought, or on which he has bet. */
export const CS_31109 = message('CS_31109', { type: int(1) });
export const SC_31110 = message('SC_31110', { type: int(1), battleData: repeated(2, ChampionBattleData) });

export const CS_31111 = message('CS_31111', { type: int(1), group: int(2) });
/** The bracket of a group; 0 stands for that of the last eight. */
export const SC_31112 = message('SC_31112', { group: int(1), battleData: repeated(2, ChampionBattleData) });

/** The match on which everybody can bet. */
export const SC_31114 = message('SC_31114', { battleData: one(1, ChampionBattleData) });

export const CS_31115 = message('CS_31115', { guess: int(1), guessPoint: int(2) });
export const SC_31116 = message('SC_31116', { battleData: one(1, ChampionBattleData), guessPoint: int(2) });

/** A match of the player's is about to begin, or over. */
export const SC_31118 = message('SC_31118', { type: int(1), battleData: one(2, ChampionBattleData) });
export const SC_31120 = message('SC_31120', { ranks: repeated(1, PlayerBaseStrut) });

export const SC_31122 = message('SC_31122', { redPacket: one(1, ChampionRedPacket) });
export const SC_31124 = message('SC_31124', { redPacket: one(1, ChampionRedPacket) });
export const SC_31126 = message('SC_31126', { packets: repeated(1, ChampionRedPacket) });
export const SC_31128 = message('SC_31128', { records: repeated(1, GroupRedRecord) });

/** The match on which the player could bet has been fought. */
export const SC_31130 = message('SC_31130', { reportId: int(1) });
export const SC_31132 = message('SC_31132', { stage: one(1, StageTime) });
