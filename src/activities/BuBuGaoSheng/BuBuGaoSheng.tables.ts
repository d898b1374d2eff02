import { MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    bbgs_613: bbgs_613;
    bbgsjl_613: bbgsjl_613;
  }

  /** Steps of the ladder of gifts. */
  interface bbgs_613 {
    readonly id: number;
    readonly key: number;
    readonly qs: number;
    /** Its number, from 1 on. */
    readonly paixu: number;
    /** 1 for a free one. */
    readonly free: number;
    readonly charge: number;
    readonly item: GoodsList;
    /** How often it has to be taken. */
    readonly time: number;
  }

  /** The great reward of each period, and how far its bar is. */
  interface bbgsjl_613 {
    readonly id: number;
    readonly key: number;
    readonly qs: number;
    readonly ds: number;
    readonly item: GoodsList;
  }
}

const { bubugaosheng } = UIConstEnum;
const FIRST_PRODUCT = 61300;

type Step = readonly [price: number, ...GoodsList];

/** A free step follows one or two that cost something. */
const STEPS: readonly Step[] = [
  [0, [JADE, 0, 60], [1, 1123, 5]],
  [6, [JADE, 0, 120], [1, 1202, 50], [1, 1001, 10]],
  [12, [1, 1124, 5], [1, 1120, 5], [JADE, 0, 180]],
  [0, [JADE, 0, 100], [1, 1115, 1]],
  [0, [STONES, 0, 100_000], [1, 1102, 1]],
  [30, [1, 1201, 100], [1, 1122, 2], [JADE, 0, 300]],
  [68, [1, 1145, 10], [1, 1118, 5], [JADE, 0, 680]],
  [0, [JADE, 0, 200], [1, 1011, 1]],
];

export default {
  bbgs_613: STEPS.map(([price, ...item], index) => {
    const paixu = index + 1;
    return {
      id: paixu,
      key: paixu,
      qs: 1,
      paixu,
      free: Number(!price),
      charge: price && FIRST_PRODUCT + paixu,
      item,
      // Once the next step is open, this one can't be taken again.
      time: 1,
    };
  }),
  bbgsjl_613: [
    {
      id: 1,
      key: 1,
      qs: 1,
      ds: 100,
      item: [
        [1, 1141, 50],
        [1, 1124, 20],
      ],
    },
  ],
  chongzhi_602: STEPS.flatMap(([price], index) =>
    price ? product(FIRST_PRODUCT + index + 1, price, '步步高升') : [],
  ),
  h_124: [{ id: bubugaosheng, lhid: kindCalled('luanniao') }],
  huodong_209: [
    {
      id: bubugaosheng,
      type: bubugaosheng,
      main_icon: bubugaosheng,
      main_icon2: 'ladder',
      duli: 1,
      name: '步步高升',
    },
  ],
  xitong_204: [{ ID: bubugaosheng, name: '步步高升', or: 1, weizhi: MAIN_TYPE.MIDDLE, paixu: 11, ios: 1 }],
} satisfies TableRows;
