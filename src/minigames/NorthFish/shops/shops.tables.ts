/*
 * Holds the goods and prices of the exchange, the first recharge and the week card. Short lists
 * state the contents once, and the default export spreads them over the periods as table rows. The
 * products for sale are built here too, from the same bases as the cz fields that refer to them,
 * so the two cannot drift apart.
 */
import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from '../constants';
import { FEED, FINE_FEED, PEACH, SCALE, TOKEN } from '../items';
import { PERIODS } from '../periods';

/**
 * Adds the three tables to the shared Tables interface, which gives the lookups by name their row
 * types.
 */
declare module '@/tables/Tables' {
  interface Tables {
    bmdh_264: bmdh_264;
    hdsc_264: hdsc_264;
    bmykzk_264: bmykzk_264;
  }

  /** The offers of the exchange. */
  interface bmdh_264 {
    /**
     * Counts of purchases are kept under this number.
     */
    readonly ID: number;
    readonly qs: number;
    /** The layer, which opens with the creature's stage of that number. */
    readonly dhcs: number;
    /**
     * The rows below always ask for one kind of item, SCALE.
     */
    readonly cost: GoodsList;
    readonly reward: GoodsList;
    /** How often it can be had. */
    readonly dhsx: number;
  }

  /** The first recharge of each period, and what its three days bring. */
  interface hdsc_264 {
    /**
     * The period itself, so a row is found directly by it.
     */
    readonly id: number;
    /**
     * The product to pay for, listed in chongzhi_602.
     */
    readonly cz: number;
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
    readonly reward3: GoodsList;
  }

  /** The days of the week card. */
  interface bmykzk_264 {
    readonly ID: number;
    readonly qs: number;
    /**
     * The day of the event, from 1; the row is open once actDay has reached it.
     */
    readonly ts: number;
    /** For everybody, and for who has the card. */
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
  }
}

/**
 * Price and limit stand in front of the goods in one flat tuple: [5, 20, 1, FEED, 10] costs 5
 * SCALE, can be had 20 times and brings [1, FEED, 10].
 */
type Offer = readonly [price: number, times: number, ...GoodsList[number]];

/**
 * The place in the list makes the layer: the first group gets dhcs 1 and opens with stage 1. A
 * fifth group would need a fifth stage to be reached.
 */
const LAYERS: readonly (readonly Offer[])[] = [
  [
    [5, 20, 1, FEED, 10],
    [10, 10, 1, PEACH, 2],
    [12, 10, STONES, 0, 20_000],
    [20, 5, JADE, 0, 50],
    [30, 3, 1, 1201, 20],
    [60, 1, 1, TOKEN, 1],
  ],
  [
    [16, 20, 1, FINE_FEED, 3],
    [24, 10, 1, 1124, 2],
    [24, 5, 1, 1122, 2],
    [30, 5, 1, 1115, 3],
    [40, 5, JADE, 0, 120],
    [80, 1, 1, TOKEN, 1],
  ],
  [
    [40, 10, 1, FINE_FEED, 10],
    [40, 5, 1, 1145, 3],
    [50, 5, 1, 1202, 30],
    [60, 5, 1, 1118, 5],
    [80, 3, JADE, 0, 300],
    [100, 2, 1, TOKEN, 1],
  ],
  [
    [60, 5, 1, 1145, 6],
    [90, 3, 1, 1301, 5],
    [120, 3, JADE, 0, 600],
    [150, 2, 1, 1102, 1],
    [160, 2, 1, 1101, 1],
    [200, 2, 1, TOKEN, 2],
  ],
];

/**
 * The first entry is free and the rest need the card.
 */
type Day = readonly [free: GoodsList[number], ...paid: GoodsList];

const DAYS: readonly Day[] = [
  [
    [1, FEED, 10],
    [JADE, 0, 100],
    [1, FINE_FEED, 5],
    [1, PEACH, 3],
  ],
  [
    [STONES, 0, 20_000],
    [JADE, 0, 100],
    [1, FINE_FEED, 5],
    [1, SCALE, 20],
  ],
  [
    [1, PEACH, 2],
    [JADE, 0, 100],
    [1, FINE_FEED, 5],
    [1, 1124, 3],
  ],
  [
    [1, FEED, 15],
    [JADE, 0, 150],
    [1, FINE_FEED, 8],
    [1, TOKEN, 1],
  ],
  [
    [1, SCALE, 10],
    [JADE, 0, 150],
    [1, FINE_FEED, 8],
    [1, PEACH, 5],
  ],
  [
    [1, FEED, 20],
    [JADE, 0, 150],
    [1, FINE_FEED, 8],
    [1, SCALE, 40],
  ],
  [
    [JADE, 0, 50],
    [JADE, 0, 300],
    [1, FINE_FEED, 15],
    [1, 1145, 5],
  ],
];

/**
 * The period is added to each base, which gives 260101 and 260201 for period 1. The bases lie 100
 * apart, so the two ranges stay distinct for periods 1 to 100.
 */
const FIRST_RECHARGE = 260_100;
const WEEK_CARD = 260_200;

/**
 * The ids of the offers and days follow their order, with 1001 as the first day in period 1. An
 * entry put in the middle moves the ids after it, and with them the meaning of counts and claims
 * already kept.
 */
export default {
  bmdh_264: eachPeriod(
    PERIODS,
    LAYERS.flatMap((offers, index) => offers.map((offer) => ({ offer, dhcs: index + 1 }))),
    ({ offer: [price, dhsx, ...goods], dhcs }, { id: ID, qs }) => ({
      ID,
      qs,
      dhcs,
      dhsx,
      cost: [[1, SCALE, price]],
      reward: [goods],
    }),
  ),
  hdsc_264: PERIODS.map((id) => ({
    id,
    cz: FIRST_RECHARGE + id,
    reward1: [
      [JADE, 0, 120],
      [1, FINE_FEED, 10],
      [1, FEED, 30],
      [1, PEACH, 5],
    ],
    reward2: [
      [JADE, 0, 120],
      [1, FINE_FEED, 10],
      [1, SCALE, 40],
      [STONES, 0, 50_000],
    ],
    reward3: [
      [JADE, 0, 200],
      [1, FINE_FEED, 20],
      [1, TOKEN, 1],
      [STONES, 0, 100_000],
    ],
  })),
  bmykzk_264: eachPeriod(PERIODS, DAYS, ([free, ...reward2], { id: ID, qs }, ts) => ({
    ID,
    qs,
    ts,
    reward1: [free],
    reward2,
  })),
  zl_010: PERIODS.map((qs) => ({ id: 14_000 + qs, lx: PassKind.FishCard, qs, cz: WEEK_CARD + qs })),
  // What comes with the week card at once.
  xtcs_206: [
    {
      id: Constant.WithTheCard,
      other: [
        [JADE, 0, 300],
        [1, FINE_FEED, 20],
        [1, TOKEN, 1],
      ],
    },
  ],
  h_124: [{ id: UIConstEnum.north_fish_weekCard, bjt: 'kunSeaBg' }],
  chongzhi_602: PERIODS.flatMap((qs) => [
    product(FIRST_RECHARGE + qs, 6, '北冥首充'),
    product(WEEK_CARD + qs, 30, '鲲周卡'),
  ]),
} satisfies TableRows;
