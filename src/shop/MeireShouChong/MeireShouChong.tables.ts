/*
 * Builds the rewards for what is paid in a day: three offers for open days 1 to 7, and three
 * others from day 8 on. The two spans do not overlap, so one day has three rows at most, as many
 * as the popup has tabs. A further row gives the popup its entry among the systems.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    mrsc_234: mrsc_234;
  }

  /** Rewards for what is paid in a day. */
  interface mrsc_234 {
    readonly id: number;
    /** In yuan. */
    readonly lced: number;
    readonly reward: GoodsList;
    /** The first and the last open day on which it is offered. */
    readonly kfts: readonly [number, number];
  }
}

type Offer = readonly [amount: number, ...rewards: GoodsList];

const FIRST_WEEK: readonly Offer[] = [
  [6, [JADE, 0, 60], [1, 1001, 10], [1, 1123, 5], [STONES, 0, 20_000]],
  [30, [1, 1301, 2], [1, 1201, 30], [1, 1121, 5], [STONES, 0, 50_000]],
  [68, [1, 1301, 5], [1, 1202, 50], [1, 1102, 1], [STONES, 0, 100_000]],
];
const LATER: readonly Offer[] = [
  [6, [JADE, 0, 60], [1, 1003, 10], [1, 1124, 2], [STONES, 0, 50_000]],
  [30, [1, 1301, 2], [1, 1145, 5], [1, 1122, 1], [STONES, 0, 100_000]],
  [98, [1, 1301, 8], [1, 1202, 80], [1, 1102, 2], [STONES, 0, 200_000]],
];
/**
 * Serves as the last day of the later offers, far enough off to leave them without an end in
 * practice.
 */
const FOREVER = 9999;

/**
 * The id joins the first day and the place in the list: 11 to 13 for the first week, 81 to 83 for
 * the later offers. The last digit leaves room for nine offers in a span.
 */
const rowsOf = (offers: readonly Offer[], first: number, last: number) =>
  offers.map(([lced, ...reward], index) => ({
    id: first * 10 + index + 1,
    lced,
    reward,
    kfts: [first, last] as const,
  }));

export default {
  mrsc_234: [...rowsOf(FIRST_WEEK, 1, 7), ...rowsOf(LATER, 8, FOREVER)],
  xitong_204: [
    {
      ID: UIConstEnum.MeiRe_ShouChong,
      name: '每日首充',
      icon: 'daily-recharge',
      or: 1,
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 12,
      ios: 1,
    },
  ],
} satisfies TableRows;
