import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** A place on a board. */
export const RankStruct = message('RankStruct', {
  rank: int(1),
  /** What it is ranked by: see `rankType`. */
  value: int(2),
  /** Since when the player holds the place. */
  time: int(3),
  /** How many players like him. */
  zan: int(4),
  /** On the boards of camps: the kind of the pet behind the score, up to the first "_". */
  attach: text(5),
  playerInfo: one(6, PlayerBaseStrut),
});
export type RankStruct = Of<typeof RankStruct>;

/** Who was the first to reach a goal. */
export const FirstAchieveStruct = message('FirstAchieveStruct', {
  value: int(1),
  time: int(2),
  playerInfo: one(3, PlayerBaseStrut),
});
export type FirstAchieveStruct = Of<typeof FirstAchieveStruct>;

/** Asks for a page of a board; the first one is 1. */
export const CS_1451 = message('CS_1451', { type: int(1), page: int(2) });
export const SC_1452 = message('SC_1452', {
  type: int(1),
  page: int(2),
  /** The player's own place, if he has one. */
  myrank: one(3, RankStruct),
  rankList: repeated(4, RankStruct),
  firstList: repeated(5, FirstAchieveStruct),
  /** The board's goals whose reward the player has taken. */
  rewards: repeated(6, int),
  /** Whom the player likes. */
  zhanList: repeated(7, int),
});
export type SC_1452 = Of<typeof SC_1452>;

/** Likes whoever holds a place. */
export const CS_1453 = message('CS_1453', { type: int(1), rank: int(2) });
export const SC_1454 = message('SC_1454', { rankStruct: one(1, RankStruct) });

/** Takes the rewards of all goals of a board that somebody has reached. */
export const CS_1455 = message('CS_1455', { type: int(1), value: int(2) });
export const SC_1456 = message('SC_1456', { type: int(1), rewards: repeated(2, int) });
