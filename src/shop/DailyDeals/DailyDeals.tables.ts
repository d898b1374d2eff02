/*
 * Declares the gift table and derives both its rows and their products from the one list GIFTS. A
 * gift's position gives its id, and the id its product number, so the two tables match only while
 * they count alike. The remaining entries set up the bundle, the activity and its place in the
 * welfare hall.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    M_117: M_117;
  }

  /** Gifts for a day. */
  interface M_117 {
    readonly id: number;
    /** The first and the last day of the server on which it is offered. */
    readonly kfts: readonly (readonly number[])[];
    /** The product that is paid with money, or 0. */
    readonly spid: number;
    /** By this it is claimed. */
    readonly lbid: number;
    readonly gmnr: GoodsList;
  }
}

const { daily_deals, welfare_hall } = UIConstEnum;
const FIRST_PRODUCT = 21_800;
/**
 * The bundle takes the first number itself. Gift ids start at 1, so their products begin one above
 * it.
 */
const BUNDLE = FIRST_PRODUCT;
/**
 * Day 7 still belongs here and day 8 starts LATER. With the free gift in ALWAYS, each day offers
 * four gifts; a gap or an overlap would change that.
 */
const FIRST_WEEK = [1, 7] as const;
const LATER = [8, 99_999] as const;
const ALWAYS = [1, 99_999] as const;

type Gift = readonly [days: readonly number[], price: number, ...GoodsList];

/**
 * A gift put in the middle shifts the ids and product numbers of those after it.
 */
const GIFTS: readonly Gift[] = [
  [ALWAYS, 0, [JADE, 0, 50], [1, 1123, 5], [STONES, 0, 10_000]],
  [FIRST_WEEK, 6, [JADE, 0, 60], [1, 1202, 10], [1, 1001, 10], [STONES, 0, 20_000]],
  [FIRST_WEEK, 12, [JADE, 0, 120], [1, 1115, 2], [1, 1120, 3], [STONES, 0, 50_000]],
  [FIRST_WEEK, 22, [JADE, 0, 220], [1, 1124, 10], [1, 3_200_020, 2], [1, 1003, 5]],
  [LATER, 6, [JADE, 0, 60], [1, 1118, 2], [1, 1001, 15], [STONES, 0, 30_000]],
  [LATER, 12, [JADE, 0, 120], [1, 1145, 3], [1, 1122, 1], [STONES, 0, 80_000]],
  [LATER, 22, [JADE, 0, 220], [1, 1124, 10], [1, 1102, 1], [1, 1003, 10]],
];

export default {
  M_117: GIFTS.map(([days, price, ...gmnr], index) => {
    const id = index + 1;
    // A price of 0 passes through as spid 0. The third gift has id 3 and spid 21803, the same
    // number its product gets below from index 2.
    return { id, kfts: [days], spid: price && FIRST_PRODUCT + id, lbid: id, gmnr };
  }),
  chongzhi_602: [
    product(BUNDLE, 28, '每日特惠礼包'),
    ...GIFTS.flatMap(([, price], index) =>
      price ? product(FIRST_PRODUCT + index + 1, price, '每日特惠') : [],
    ),
  ],
  xtcs_206: [
    { id: Constant.Bundle, num: BUNDLE },
    { id: Constant.Discount, num: 7 },
  ],
  xitong_204: [
    { ID: daily_deals, name: '每日特惠', ios: 1 },
    { ID: welfare_hall, main_icon: [daily_deals] },
  ],
  huodong_209: [
    {
      id: daily_deals,
      type: daily_deals,
      main_icon: daily_deals,
      name: '每日特惠',
      icon: String(daily_deals),
    },
  ],
  h_124: [{ id: daily_deals, bjt: 'daily_deals', lhid: kindCalled('taotie') }],
} satisfies TableRows;
