import { int, one, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';

/** A pet that is away. */
export const TourGeneralStruct = message('TourGeneralStruct', {
  guid: int(1),
  cfgId: int(2),
  star: int(3),
  skin: int(4),
});

/** A job for pets. */
export const TourStruct = message('TourStruct', {
  key: int(1),
  /** Its kind, a row of `yljc_221`. */
  id: int(2),
  /** Its place on the board, from 0 on; below 0 once another job has taken it. */
  index: int(3),
  /** When the pets left; 0 while the job is offered, -1 once its reward is taken. */
  acceptTime: int(4),
  reward: one(5, ItemStruct),
  generalList: repeated(6, TourGeneralStruct),
  /** A camp for each pet that it takes. */
  zyList: repeated(7, int),
});
export type TourStruct = Of<typeof TourStruct>;

export const SC_30600 = message('SC_30600', {
  infoList: repeated(1, TourStruct),
  tourNum: int(2),
  freeNum: int(3),
  /** Until then the player keeps points beyond the most that he can have. */
  overflowTime: int(4),
});

/** Asks for another board; 1 pays with the item. */
export const CS_30601 = message('CS_30601', { useItem: int(1) });

export const SC_30602 = message('SC_30602', { tourNum: int(1), overflowTime: int(2) });

/** Sends pets out. */
export const CS_30603 = message('CS_30603', { index: int(1), generalIds: repeated(2, int) });

export const SC_30604 = message('SC_30604', { info: one(1, TourStruct) });

/** Ends a job at once. */
export const CS_30605 = message('CS_30605', { key: int(1) });

/** Takes the reward of a job; 0 takes all that wait. */
export const CS_30607 = message('CS_30607', { key: int(1) });

/** The jobs whose pets are away. */
export const SC_30610 = message('SC_30610', { jobsList: repeated(1, TourStruct) });
