import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { Pack } from '@/tables/Pack';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { CREATURES } from './creatures';
import { FEED, FINE_FEED, PEACH, SCALE, TOKEN } from './items';
import { PERIODS } from './periods';

declare module '@/tables/Tables' {
  interface Tables {
    bmyyjd_264: bmyyjd_264;
    bmtw_264: bmtw_264;
    bmyylb_264: bmyylb_264;
    bmph_264: bmph_264;
  }

  /** The steps of the creature's growth, the first of them at 0. */
  interface bmyyjd_264 {
    readonly ID: number;
    readonly qs: number;
    /** The stage, and the step within it. */
    readonly jd: number;
    readonly jd2: number;
    /** The growth with which it begins. */
    readonly czz: number;
    /** 1 when its reward is announced. */
    readonly show: number;
    readonly name: string;
    readonly bpwb: string;
    readonly reward: GoodsList;
  }

  /** What the creature eats, and how much it grows of it. */
  interface bmtw_264 {
    readonly id: number;
    readonly qs: number;
    /** 1 for the normal, 2 for the fine food. */
    readonly type: number;
    readonly cost: GoodsList;
    readonly dccz: number;
  }

  /** Gifts beside the feeding. */
  interface bmyylb_264 extends Pack {
    readonly qs: number;
  }

  /** What the places by growth bring. */
  interface bmph_264 {
    readonly id: number;
    readonly qs: number;
    /** From the first place to the last. */
    readonly pm: readonly number[];
    /** The growth that it takes to be ranked there. */
    readonly sbtj: number;
    readonly reward: GoodsList;
  }
}

/** The growth with which each step of a stage begins. */
const STEPS = [
  [0, 100, 250, 500, 800],
  [1200, 1800, 2500, 3500, 5000],
  [6500, 8500, 11_000, 14_000, 17_000],
  [20_000, 24_000, 30_000, 40_000, 50_000],
].flatMap((steps, index) => steps.map((czz, step) => ({ jd: index + 1, jd2: step + 1, czz })));
const ANNOUNCED = [3, 5];

const feed = (count: number) => [1, FEED, count] as const;
const fineFeed = (count: number) => [1, FINE_FEED, count] as const;
const scales = (count: number) => [1, SCALE, count] as const;
const peaches = (count: number) => [1, PEACH, count] as const;
const tokens = (count: number) => [1, TOKEN, count] as const;

const [DAILY, WEEKLY] = [1, 2];
/** Goods, or an amount of money. */
type Price = GoodsList | number;
type Gift = readonly [name: string, limit: number, times: number, Price, ...GoodsList];
/** The products of paid gifts follow this one by the gifts' ids. */
const PRODUCTS = 260_000;

const GIFTS: readonly Gift[] = [
  ['渔翁小礼', DAILY, 1, [], feed(10), peaches(3), [STONES, 0, 20_000]],
  ['银鱼满篓', DAILY, 5, [[JADE, 0, 60]], feed(20)],
  ['锦鲤成双', DAILY, 3, [[JADE, 0, 200]], fineFeed(8), feed(10)],
  ['碧波礼包', WEEKLY, 3, 30, fineFeed(30), feed(60), tokens(1), [JADE, 0, 300]],
  ['沧海礼包', WEEKLY, 3, 68, fineFeed(80), feed(100), tokens(2), [JADE, 0, 680]],
];

const PLACES = [
  [1, 1, 20_000, 3000],
  [2, 2, 15_000, 2400],
  [3, 3, 10_000, 1800],
  [4, 10, 5000, 1200],
  [11, 50, 2000, 600],
  [51, 100, 500, 300],
] as const;

export default {
  bmyyjd_264: eachPeriod(PERIODS, STEPS, ({ jd, jd2, czz }, { id: ID, qs }) => {
    const name = CREATURES[jd - 1]?.name ?? '';
    const isAnnounced = ANNOUNCED.includes(jd2);
    return {
      ID,
      qs,
      jd,
      jd2,
      czz,
      show: Number(isAnnounced),
      name,
      bpwb: `${name}·${jd2}阶（成长值${czz}）`,
      reward: [
        [JADE, 0, 20 * jd + 10 * jd2],
        jd2 % 2 ? scales(5 * jd + jd2) : feed(10 * jd),
        ...(isAnnounced ? [fineFeed(2 * jd)] : []),
      ],
    };
  }),
  bmtw_264: eachPeriod(
    PERIODS,
    [
      [FEED, 10],
      [FINE_FEED, 100],
    ] as const,
    ([food, dccz], ids, type) => ({ ...ids, type, cost: [[1, food, 1]], dccz }),
  ),
  bmyylb_264: eachPeriod(PERIODS, GIFTS, ([name, czlx, xgcs, price, ...reward], ids) => ({
    ...ids,
    name,
    czlx,
    xgcs,
    reward,
    ...(typeof price === 'number' ? { czsp: PRODUCTS + ids.id } : { cost: price }),
  })),
  bmph_264: eachPeriod(PERIODS, PLACES, ([first, last, sbtj, jade], ids) => ({
    ...ids,
    pm: [first, last],
    sbtj,
    reward: [[JADE, 0, jade], scales(jade / 20), [1, 1145, jade / 150]],
  })),
  chongzhi_602: eachPeriod(PERIODS, GIFTS, ([name, , , price], { id }) =>
    typeof price === 'number' ? [product(PRODUCTS + id, price, name)] : [],
  ).flat(),
} satisfies TableRows;
