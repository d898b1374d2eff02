import { bool, int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** What the player has of a fund. */
export const FundStruct = message('FundStruct', {
  /** See `FundType`. */
  type: int(1),
  /** The rows whose free reward is claimed, and those whose paid one is. */
  freeList: repeated(2, int),
  buyList: repeated(3, int),
  buyProductIdList: repeated(4, int),
  /** From when on its days are counted. */
  startTime: int(5),
});
export type FundStruct = Of<typeof FundStruct>;

export const SC_21700 = message('SC_21700', {
  infoList: repeated(1, FundStruct),
  /** The bonus for both funds that pay by day is claimed. */
  isGetActivate: bool(2),
});

/** Claims from a fund: see `FundCtrl`. */
export const CS_21701 = message('CS_21701', { type: int(1), param: int(2) });
