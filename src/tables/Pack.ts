import type { GoodsList } from './GoodsList';

/** A row of a table of packs, which are free, or cost goods or money. */
export interface Pack {
  readonly id: number;
  readonly name: string;
  /** 1 for a limit a day, else a week or the whole period. */
  readonly czlx: number;
  readonly xgcs: number;
  /** The product that is paid with money, or 0. */
  readonly czsp: number;
  readonly cost: GoodsList;
  readonly reward: GoodsList;
}
