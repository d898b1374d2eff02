import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** All that the player has reached in the score game. */
export const SC_10470 = message('SC_10470', {
  /** Those of the pass, of the best round and of today. */
  point: int(1),
  hisPoint: int(2),
  dailyPoint: int(3),
  /** What is claimed: today's boxes, and the steps of the pass on either track. */
  boxId: repeated(4, int),
  orderRewardId: repeated(5, int),
  orderHighRewardId: repeated(6, int),
  /** 1 once the pass is bought. */
  orderBuyState: int(7),
  orderEndTime: int(8),
  /** 1 once today's boxes were closed again for money. */
  dailyBuyState: int(9),
});
export type SC_10470 = Of<typeof SC_10470>;

/** Energy or a monster on the map. */
export const FightSpiritInfo = message('FightSpiritInfo', {
  spiritUid: int(1),
  spiritType: int(2),
  /** How energy looks. */
  type: int(3),
  /** Of a monster. */
  level: int(4),
});
export type FightSpiritInfo = Of<typeof FightSpiritInfo>;

/** Those that come together. */
export const WaveInfo = message('WaveInfo', { wave: int(1), fightSpiritInfo: repeated(2, FightSpiritInfo) });
export type WaveInfo = Of<typeof WaveInfo>;

/** On the map: the hero has picked up a piece of energy, or beaten a monster. */
export const CS_10473 = message('CS_10473', { spiritUid: int(1) });
export const CS_10475 = message('CS_10475', { spiritUid: int(1) });
export const SC_10474 = message('SC_10474', { exp: int(1), level: int(2), point: int(3) });

/** Ends a round with its points, which may be below zero. */
export const CS_10477 = message('CS_10477', { copyPoint: int(1) });
export const SC_10478 = message('SC_10478', {
  point: int(1),
  hisPoint: int(2),
  dailyPoint: int(3),
  /** Of this round. */
  battlePoint: int(4),
});

/** All of today's boxes that are claimed by now. */
export const SC_10482 = message('SC_10482', { boxId: repeated(1, int) });

/** The steps of the pass that have just been claimed. */
export const SC_10484 = message('SC_10484', { rewardId: repeated(1, int), highRewardId: repeated(2, int) });

export const SC_10486 = message('SC_10486', { orderBuyState: int(1) });
export const SC_10488 = message('SC_10488', { dailyBuyState: int(1), dailyPoint: int(2) });
