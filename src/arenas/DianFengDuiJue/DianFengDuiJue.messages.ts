import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** Somebody on the ladder. Players of the own zone come with the zone 0, here and in all that follows. */
export const TopRankStruct = message('TopRankStruct', {
  rank: int(1),
  score: int(2),
  base: one(3, PlayerBaseStrut),
});
export type TopRankStruct = Of<typeof TopRankStruct>;

export const TopSeasonData = message('TopSeasonData', { beginTime: int(1), endTime: int(2) });
export type TopSeasonData = Of<typeof TopSeasonData>;

/** The season's pass. */
export const TopOrderData = message('TopOrderData', {
  /** Its row of `zl_010`. */
  qs: int(1),
  /** 1 once the paid track is bought. */
  buy: int(2),
  /** Up to how many challenges each track is claimed. */
  freeFloor: int(3),
  pubFloor: int(4),
  endTime: int(5),
});
export type TopOrderData = Of<typeof TopOrderData>;

/** A match of the past, of three fights at most. */
export const TopBattleRecord = message('TopBattleRecord', {
  /** Also names its recording. */
  time: int(1),
  win: int(2),
  attacker: one(3, PlayerBaseStrut),
  defence: one(4, PlayerBaseStrut),
});
export type TopBattleRecord = Of<typeof TopBattleRecord>;

/** Asks for the player's whole state. */
export const CS_31781 = message('CS_31781', {}, ['SC_31760']);
/** It is told by itself as well. */
export const SC_31760 = message('SC_31760', {
  score: int(1),
  /** The best one of the season. */
  historyScore: int(2),
  myRank: int(3),
  /** Matches of today. */
  count: int(4),
  /** Matches of the season. */
  challengeTime: int(5),
  freeCount: int(6),
  canBuyCount: int(7),
  /** The leaders. */
  rank: repeated(8, TopRankStruct),
  season: one(9, TopSeasonData),
  /** The tiers whose reward is claimed. */
  rewardIds: repeated(10, int),
  /** The boxes of today that are claimed, by the matches that they take. */
  dayReward: repeated(11, int),
  topOderData: one(12, TopOrderData),
});
export type SC_31760 = Of<typeof SC_31760>;

/** Buys so many tickets. */
export const CS_31761 = message('CS_31761', { count: int(1) });
export const SC_31762 = message('SC_31762', { canBuyCount: int(1) });

/** Asks for a page of the ladder; the first one is 1. */
export const CS_31763 = message('CS_31763', { page: int(1) });
export const SC_31764 = message('SC_31764', {
  page: int(1),
  myRank: one(2, TopRankStruct),
  ranks: repeated(3, TopRankStruct),
});

/** Claims the reward of a tier. */
export const CS_31765 = message('CS_31765', { id: int(1) });
export const SC_31766 = message('SC_31766', { rewardIds: repeated(1, int) });

/** An opponent is found. */
export const SC_31768 = message('SC_31768', { freeCount: int(1), playerData: one(2, TopRankStruct) });
export type SC_31768 = Of<typeof SC_31768>;

/** Begins the next fight of the match. */
export const CS_31769 = message('CS_31769', { index: int(1) }, ['SC_690']);

export const SC_31772 = message('SC_31772', { dayReward: repeated(1, int) });
export const SC_31774 = message('SC_31774', { topOrderData: one(1, TopOrderData) });
export const SC_31776 = message('SC_31776', { records: repeated(1, TopBattleRecord) });

/** What a match has changed. */
export const SC_31778 = message('SC_31778', { score: int(1), myRank: int(2), historyScore: int(3) });
export type SC_31778 = Of<typeof SC_31778>;

/** Asks for a recorded fight of a match: the first one is 1. */
export const CS_31779 = message('CS_31779', { sysId: int(1), key: int(2), index: int(3) }, ['SC_690']);
