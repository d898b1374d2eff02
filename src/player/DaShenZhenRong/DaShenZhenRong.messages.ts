import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PositionStruct } from '@/protocol/structs';
import { RankStruct } from '../Rank/Rank.messages';

/** How many players have voted for a kind of pet. */
export const HeatRankStruct = message('HeatRankStruct', { gid: int(1), heat: int(2) });
export type HeatRankStruct = Of<typeof HeatRankStruct>;

/** One of the strongest players, with his team. */
export const StrengthRankStruct = message('StrengthRankStruct', {
  rank: one(1, RankStruct),
  positionList: repeated(2, PositionStruct),
});
export type StrengthRankStruct = Of<typeof StrengthRankStruct>;

/** The showcase. */
export const SC_23400 = message('SC_23400', {
  rankList: repeated(1, HeatRankStruct),
  strengthRankList: repeated(2, StrengthRankStruct),
  /** Not 0 once the player has voted. */
  like: int(3),
});
export type SC_23400 = Of<typeof SC_23400>;

/** Votes for a kind of pet. */
export const CS_23403 = message('CS_23403', { gid: int(1) });
export const SC_23404 = message('SC_23404', { like: int(1), rankList: repeated(2, HeatRankStruct) });
export type SC_23404 = Of<typeof SC_23404>;
