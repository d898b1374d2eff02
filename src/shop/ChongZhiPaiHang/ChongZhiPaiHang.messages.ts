import { RankStruct } from '@/player/Rank/Rank.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const RechargeRankStruct = message('RechargeRankStruct', {
  rank: one(1, RankStruct),
  /** 1 when the player hides who he is. */
  hide: int(2),
});

/** Asks for ten places; the first page is 1. */
export const CS_31301 = message('CS_31301', { page: int(1) });
export const SC_31302 = message('SC_31302', {
  page: int(1),
  myrank: one(2, RankStruct),
  rankList: repeated(3, RechargeRankStruct),
});
export type SC_31302 = Of<typeof SC_31302>;

/** Hides the player on the list, with 1, or shows him again. */
export const CS_31303 = message('CS_31303', { hide: int(1) });
export const SC_31304 = message('SC_31304', { hide: int(1) });
