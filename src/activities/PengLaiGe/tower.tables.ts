/*
 * Builds the rows of a building activity for each period: gifts, the player's own targets and
 * round rewards, the server's targets, exchange offers and rewards by place. The short lists in
 * the middle hold the numbers, and eachPeriod turns their entries into rows, handing the callback
 * the entry, the row's ids and its place. Paid gifts appear twice, as a gift row and as a
 * chongzhi_602 product, joined by one product number. The module declaration adds the row types
 * against which the export is checked.
 */
import { eachPeriod } from '@/tables/eachPeriod';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { Pack } from '@/tables/Pack';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { CRYSTAL, PETAL, WINE } from './items';
import { PERIODS } from './periods';

declare module '@/tables/Tables' {
  interface Tables {
    plglb_263: plglb_263;
    plgrmb_263: plgrmb_263;
    pllcdj_263: pllcdj_263;
    plqfmb_263: plqfmb_263;
    plgdh_263: plgdh_263;
    plgph_263: plgph_263;
  }

  /** Gifts for builders. */
  interface plglb_263 extends Pack {
    readonly qs: number;
    /** Its place in the list. */
    readonly giftId: number;
  }

  /** The player's own targets. */
  interface plgrmb_263 {
    readonly ID: number;
    readonly qs: number;
    /** The round. */
    readonly lc: number;
    /** How many builds it takes, in this round and in all. */
    readonly qdcs: number;
    readonly ljcs: number;
    readonly reward: GoodsList;
  }

  /** What a whole round brings. */
  interface pllcdj_263 {
    readonly ID: number;
    readonly qs: number;
    readonly lc: number;
    readonly reward: GoodsList;
  }

  /** The targets of the whole server. */
  interface plqfmb_263 {
    readonly ID: number;
    readonly qs: number;
    readonly qfcs: number;
    readonly reward: GoodsList;
  }

  /** The offers of the exchange. */
  interface plgdh_263 {
    readonly ID: number;
    readonly qs: number;
    /** The layer, from 1 on. */
    readonly dhcs: number;
    /** How often it can be had. */
    readonly dhsx: number;
    readonly cost: GoodsList;
    readonly reward: GoodsList;
  }

  /** What the places by builds bring. */
  interface plgph_263 {
    readonly id: number;
    readonly qs: number;
    /** From the first place to the last. */
    readonly pm: readonly number[];
    /** How many builds a place takes. */
    readonly tj: number;
    readonly reward: GoodsList;
  }
}

const crystals = (count: number) => [1, CRYSTAL, count] as const;
const petals = (count: number) => [1, PETAL, count] as const;
const jade = (count: number) => [JADE, 0, count] as const;

const [DAILY, OF_THE_PERIOD] = [1, 2];
/** Goods, or an amount of money. */
type Price = GoodsList | number;
/**
 * The first four entries become name, czlx, xgcs and either czsp or cost; whatever follows is the
 * reward.
 */
type Gift = readonly [name: string, limit: number, times: number, Price, ...GoodsList];
/** The products of paid gifts follow this one by the gifts' ids. */
const PRODUCTS = 263_000;

/**
 * A number as the price makes a paid gift. A list is the cost in goods, so the empty list asks for
 * nothing.
 */
const GIFTS: readonly Gift[] = [
  ['开工礼', DAILY, 1, [], crystals(10), [STONES, 0, 20_000]],
  ['良匠礼', DAILY, 5, [jade(200)], crystals(10), petals(5), [1, WINE, 1]],
  ['筑梦礼', OF_THE_PERIOD, 3, 30, crystals(40), [1, 1120, 5], jade(300)],
  ['擎天礼', OF_THE_PERIOD, 3, 68, crystals(100), [1, 1145, 10], [1, 1301, 1], jade(680)],
  ['添瓦礼', DAILY, 2, [[STONES, 0, 50_000]], crystals(3)],
];

const ROUNDS = 5;
const BUILDS_A_ROUND = 100;
/**
 * Five rounds of four targets make 20 entries. ljcs adds the rounds before: in round 3 the target
 * 40 gives 100 * 2 + 40 = 240.
 */
const TARGETS = fromTo(1, ROUNDS).flatMap((lc) =>
  [20, 40, 60, BUILDS_A_ROUND].map((qdcs) => ({ lc, qdcs, ljcs: BUILDS_A_ROUND * (lc - 1) + qdcs })),
);
/** Claimed rounds are told among the claimed targets. */
const FIRST_ROUND = 500;

const SERVER_TARGETS = [500, 1000, 1500, 2000, 3000, 5000, 8000, 12_000];

/**
 * The limit becomes dhsx and the petals become the cost; the rest is what the player gets.
 */
type Offer = readonly [limit: number, petals: number, ...GoodsList];
/**
 * The position of a layer gives its dhcs, index 0 becoming 1, so moving a layer renumbers it.
 */
const LAYERS: readonly (readonly Offer[])[] = [
  [
    [5, 5, [1, 1115, 2]],
    [5, 5, [1, 1120, 2]],
    [3, 8, [1, WINE, 1]],
    [10, 2, [STONES, 0, 10_000]],
  ],
  [
    [5, 12, [1, 1145, 2]],
    [3, 20, [1, 1202, 5]],
    [5, 10, crystals(5)],
    [5, 8, jade(60)],
  ],
  [
    [3, 40, [1, 1122, 1]],
    [2, 60, [1, 1301, 1]],
    [5, 20, [1, 1145, 5]],
    [5, 16, jade(150)],
  ],
  [
    [1, 200, [1, 1307, 1]],
    [2, 100, [1, 1102, 1]],
    [3, 60, [1, 1301, 1]],
    [5, 30, jade(300)],
  ],
];

/**
 * First place, last place, builds needed and prize. The bands join without gaps from 1 to 50. A
 * prize has to be a multiple of 150 to keep the other rewards whole: 600 jade comes with 600 / 30
 * = 20 petals and 600 / 150 = 4 of item 1145.
 */
const PLACES = [
  [1, 1, 300, 3000],
  [2, 2, 200, 2400],
  [3, 10, 100, 1500],
  [11, 50, 20, 600],
] as const;

/**
 * Own targets pay by round and step: round 3 at 40 brings 2 crystals, 6 petals and 60 + 20 = 80
 * jade, so steps have to be multiples of 20. The rounds of pllcdj_263 are written out and have to
 * change along with ROUNDS. Gift rows and products walk the same periods and gifts, which keeps
 * czsp equal to the number given to product; gifts priced in goods yield an empty list there,
 * which flat() drops.
 */
export default {
  plglb_263: eachPeriod(PERIODS, GIFTS, ([name, czlx, xgcs, price, ...reward], ids, giftId) => ({
    ...ids,
    name,
    czlx,
    xgcs,
    reward,
    giftId,
    ...(typeof price === 'number' ? { czsp: PRODUCTS + ids.id } : { cost: price }),
  })),
  chongzhi_602: eachPeriod(PERIODS, GIFTS, ([name, , , price], { id }) =>
    typeof price === 'number' ? [product(PRODUCTS + id, price, name)] : [],
  ).flat(),
  plgrmb_263: eachPeriod(PERIODS, TARGETS, ({ lc, qdcs, ljcs }, { id: ID, qs }) => ({
    ID,
    qs,
    lc,
    qdcs,
    ljcs,
    reward: [crystals(qdcs / 20), petals(2 * lc), jade(20 * lc + qdcs / 2)],
  })),
  pllcdj_263: eachPeriod(PERIODS, [1, 2, 3, 4, 5], (lc, { id, qs }) => ({
    ID: id + FIRST_ROUND,
    qs,
    lc,
    reward: [
      [1, 1145, 2 * lc],
      [1, 1301, 1],
      [JADE, 0, 200 * lc],
    ],
  })),
  plqfmb_263: eachPeriod(PERIODS, SERVER_TARGETS, (qfcs, { id: ID, qs }, place) => ({
    ID,
    qs,
    qfcs,
    reward: [crystals(2 + place), petals(5 * place), jade(30 + 10 * place)],
  })),
  plgdh_263: eachPeriod(
    PERIODS,
    LAYERS.flatMap((offers, layer) => offers.map((offer) => ({ dhcs: layer + 1, offer }))),
    ({ dhcs, offer: [dhsx, price, ...reward] }, { id: ID, qs }) => ({
      ID,
      qs,
      dhcs,
      dhsx,
      cost: [petals(price)],
      reward,
    }),
  ),
  plgph_263: eachPeriod(PERIODS, PLACES, ([first, last, tj, prize], ids) => ({
    ...ids,
    pm: [first, last],
    tj,
    reward: [jade(prize), petals(prize / 30), [1, 1145, prize / 150]],
  })),
} satisfies TableRows;
