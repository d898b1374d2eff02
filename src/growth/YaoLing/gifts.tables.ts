import { type GoodsList, JADE } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { COCOON, crystalOf, DEW, LOTUS, SAND } from './spirits';

declare module '@/tables/Tables' {
  interface Tables {
    yllz_268: yllz_268;
  }

  /** The ladder of gifts, which begins anew every day. */
  interface yllz_268 {
    readonly ID: number;
    /** Its place, from 1 on, two in a line. */
    readonly px: number;
    /** The gift before it, or 0. */
    readonly qz: number;
    /** 1 for a free one. */
    readonly sfmf: number;
    /** The product that is paid with money, or 0. */
    readonly czsp: number;
    /** How often a day it can be had. */
    readonly xgcs: number;
    readonly reward: GoodsList;
  }
}

const FIRST_PRODUCT = 26_800;

/** In the order in which they open: every second line of the ladder runs back. */
const GIFTS: readonly (readonly [place: number, price: number, ...reward: GoodsList])[] = [
  [1, 0, [1, crystalOf(1), 30], [1, LOTUS, 10]],
  [2, 6, [JADE, 0, 60], [1, COCOON, 10], [1, SAND, 30]],
  [4, 0, [1, crystalOf(2), 30], [1, LOTUS, 30]],
  [3, 12, [JADE, 0, 120], [1, COCOON, 20], [1, DEW, 5]],
  [5, 0, [1, crystalOf(3), 30], [1, SAND, 40]],
  [6, 30, [1, crystalOf(4), 30], [1, COCOON, 50], [1, DEW, 15]],
];

export default {
  yllz_268: GIFTS.map(([px, price, ...reward], index) => ({
    ID: index + 1,
    px,
    qz: index,
    sfmf: Number(!price),
    czsp: price && FIRST_PRODUCT + index,
    xgcs: 1,
    reward,
  })),
  chongzhi_602: GIFTS.flatMap(([, price], index) =>
    price ? product(FIRST_PRODUCT + index, price, '妖灵礼包') : [],
  ),
} satisfies TableRows;
