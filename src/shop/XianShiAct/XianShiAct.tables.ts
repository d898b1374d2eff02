/*
 * Declares the table of packs and derives it, together with the products to pay for, from one
 * list. The remaining rows announce the event and choose its scenery. Here the activity and its
 * system share one id.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    xszg_236: xszg_236;
  }

  /** Packs for money, by the periods of their event. */
  interface xszg_236 {
    readonly id: number;
    /**
     * The period of the event in which the pack is sold.
     */
    readonly qs: number;
    readonly lbmz: string;
    /**
     * How often the pack can be bought.
     */
    readonly xgcs: number;
    /** The product that is paid. */
    readonly czsp: number;
    readonly reward: GoodsList;
  }
}

const { xianshi_zhigou, XianShiHuoDong } = UIConstEnum;
const NAME = '限时直购';
/**
 * Products are numbered from here: the first pack pays for 236001, the seventh for 236007. Both
 * tables add index + 1, so they must go through the same list in the same order.
 */
const FIRST_PRODUCT = 236_000;

/**
 * The price goes only to the product table; the pack's row skips it with an empty place when it
 * takes the entry apart.
 */
type Pack = readonly [period: number, name: string, limit: number, price: number, ...GoodsList];

/**
 * A pack's id is its position plus one, across both periods, so new packs belong at the end: one
 * put in between would take over the id and the counts of another.
 */
const PACKS: readonly Pack[] = [
  [1, '惜时礼', 1, 6, [JADE, 0, 60], [1, 1001, 20], [STONES, 0, 10_000]],
  [1, '寸阴礼', 3, 30, [JADE, 0, 300], [1, 1124, 10], [1, 1120, 30], [STONES, 0, 100_000]],
  [1, '流光礼', 3, 68, [JADE, 0, 680], [1, 1145, 20], [1, 1102, 5], [1, 1122, 5]],
  [1, '千秋礼', 2, 128, [JADE, 0, 1280], [1, 1124, 40], [1, 1102, 10], [1, 1301, 2]],
  [2, '朝露礼', 1, 6, [JADE, 0, 60], [1, 1202, 20], [STONES, 0, 10_000]],
  [2, '春晖礼', 3, 30, [JADE, 0, 300], [1, 1115, 10], [1, 1120, 30]],
  [2, '星霜礼', 2, 98, [JADE, 0, 980], [1, 1119, 20], [1, 1102, 8]],
];

export default {
  xszg_236: PACKS.map(([qs, lbmz, xgcs, , ...reward], index) => {
    return { id: index + 1, qs, lbmz, xgcs, czsp: FIRST_PRODUCT + index + 1, reward };
  }),
  chongzhi_602: PACKS.map(([, name, , price], index) => product(FIRST_PRODUCT + index + 1, price, name)),
  h_124: [{ id: xianshi_zhigou, bjt: 'timePacksBg', lhid: kindCalled('chenghuang') }],
  huodong_209: [
    {
      id: xianshi_zhigou,
      type: xianshi_zhigou,
      main_icon: XianShiHuoDong,
      name: NAME,
      icon: 'time-packs',
      paixu: 2,
    },
  ],
  xitong_204: [{ ID: xianshi_zhigou, name: NAME, or: 1, ios: 1 }],
} satisfies TableRows;
