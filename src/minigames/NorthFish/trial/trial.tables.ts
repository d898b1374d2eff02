import { kindCalled } from '@/pets/YiShou/kinds';
import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { FEED, FINE_FEED, SCALE, TOKEN } from '../items';
import { PERIODS } from '../periods';
import { BOSSES } from './bosses';

declare module '@/tables/Tables' {
  interface Tables {
    kzbuff_264: kzbuff_264;
    kzslmb_264: kzslmb_264;
    kzslph_264: kzslph_264;
  }

  /** The boss of each day. */
  interface kzbuff_264 {
    readonly id: number;
    readonly qs: number;
    /** The day of the event. */
    readonly hyjs: number;
    /** The stage of the creature that it looks like. */
    readonly ys: number;
    readonly biaoti: string;
    readonly miaoshu: string;
  }

  /** The milestones of the trial. */
  interface kzslmb_264 {
    readonly ID: number;
    readonly qs: number;
    /** The damage that it takes. */
    readonly shz: number;
    readonly reward: GoodsList;
  }

  /** What the places in the trial bring. */
  interface kzslph_264 {
    readonly ID: number;
    readonly qs: number;
    /** From the first place to the last. */
    readonly pm: readonly number[];
    readonly reward: GoodsList;
  }
}

const MILESTONES: readonly (readonly [damage: number, ...GoodsList])[] = [
  [5_000, [JADE, 0, 50]],
  [50_000, [1, FEED, 30]],
  [500_000, [1, SCALE, 60]],
  [5_000_000, [1, FINE_FEED, 20]],
  [50_000_000, [1, TOKEN, 1]],
];

const PORTRAIT = 2;

const PLACES = [
  [1, 1, 2000],
  [2, 2, 1600],
  [3, 3, 1200],
  [4, 10, 800],
  [11, 50, 400],
  [51, 100, 200],
] as const;

export default {
  shezhi_210: [
    { ID: kindCalled('kun'), resource: [PORTRAIT, 'kun'] },
    { ID: kindCalled('dapeng'), resource: [PORTRAIT, 'dapeng'] },
  ],
  kzbuff_264: eachPeriod(PERIODS, BOSSES, ({ stage: ys, name: biaoti, description: miaoshu }, ids, hyjs) => ({
    ...ids,
    hyjs,
    ys,
    biaoti,
    miaoshu,
  })),
  kzslmb_264: eachPeriod(PERIODS, MILESTONES, ([shz, ...reward], { id: ID, qs }) => ({
    ID,
    qs,
    shz,
    reward,
  })),
  kzslph_264: eachPeriod(PERIODS, PLACES, ([first, last, jade], { id: ID, qs }) => ({
    ID,
    qs,
    pm: [first, last],
    reward: [
      [JADE, 0, jade],
      [1, SCALE, jade / 20],
      [STONES, 0, 100 * jade],
    ],
  })),
} satisfies TableRows;
