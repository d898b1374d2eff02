import { RankStruct } from '@/player/Rank/Rank.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** How often a new-server offer was bought. */
export const SpecialOfferStruct = message('SpecialOfferStruct', { cfgId: int(1), buyNum: int(2) });

export const SC_22000 = message('SC_22000', { infoList: repeated(1, SpecialOfferStruct) });

/** Claims a free offer. */
export const CS_22001 = message('CS_22001', { actId: int(1), cfgId: int(2) });

/** How many copies of a level gift all players together have claimed. */
export const LevelServerCount = message('LevelServerCount', { id: int(1), count: int(2) });

export const SC_22100 = message('SC_22100', {
  /** The player's claimed gifts, by their rows. */
  levels: repeated(1, int),
  serverCount: repeated(2, LevelServerCount),
});

/** Claims a level gift, by its row. */
export const CS_22101 = message('CS_22101', { actId: int(1), level: int(2) });

export const LimitExchangeStruct = message('LimitExchangeStruct', { cfgId: int(1), exchangeNum: int(2) });
export type LimitExchangeStruct = Of<typeof LimitExchangeStruct>;

export const SC_22200 = message('SC_22200', {
  actId: int(1),
  infoList: repeated(2, LimitExchangeStruct),
});

/** Exchanges once. */
export const CS_22201 = message('CS_22201', { actId: int(1), cfgId: int(2) });

/** The player's count of gathered treasures, and the tiers that he has claimed. */
export const SC_31400 = message('SC_31400', { time: int(1), rewards: repeated(2, int) });
export type SC_31400 = Of<typeof SC_31400>;

/** Claims a tier. */
export const CS_31401 = message('CS_31401', { act: int(1), id: int(2) });

export const CS_31403 = message('CS_31403', { page: int(1) });

export const SC_31404 = message('SC_31404', {
  rankList: repeated(1, RankStruct),
  /** Null while the player has no place. */
  myrank: one(2, RankStruct),
});
export type SC_31404 = Of<typeof SC_31404>;

export const SC_31520 = message('SC_31520', {
  actId: int(1),
  point: int(2),
  /** The milestones claimed, and the gifts bought. */
  rewards: repeated(3, int),
  buyGift: repeated(4, int),
});
export type SC_31520 = Of<typeof SC_31520>;

/** Claims a finished target. */
export const CS_31521 = message('CS_31521', { actId: int(1), taskId: int(2) });

/** Takes a gift that is free, or costs goods. */
export const CS_31523 = message('CS_31523', { actId: int(1), buyGift: int(2) });

/** Claims a milestone. */
export const CS_31525 = message('CS_31525', { actId: int(1), id: int(2) });
