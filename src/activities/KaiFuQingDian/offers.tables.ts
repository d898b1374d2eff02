/*
 * Declares the tables behind the offers, level gifts, treasures and exchanges, and fills them. The
 * short tuples at the top hold the numbers; the default export unfolds them into rows and derives
 * their ids from their position. Paid offers also yield products, and the exchange rows are made
 * twice, once for each period with its own token. Screens and zone code read the same rows, so a
 * changed number reaches both.
 */
import { item_type } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { tokenOf } from './celebration';

/**
 * Merges with the interfaces of the tables module. A new table needs its row interface and an
 * entry in Tables, or its name has no row type.
 */
declare module '@/tables/Tables' {
  interface Tables {
    xfth_240: xfth_240;
    sjyl_241: sjyl_241;
    jbhl_242: jbhl_242;
    jbhlph_242: jbhlph_242;
    xsdh_243: xsdh_243;
  }

  /** New-server offers. */
  interface xfth_240 {
    /**
     * The key under which the zone counts what a player has taken, and the id that the free button
     * sends.
     */
    readonly bh: number;
    readonly name: string;
    /** How often one can have it. */
    readonly gmcs: number;
    /** The product that is paid with money, or 0. */
    readonly czsp: number;
    readonly reward: GoodsList;
    /** 1 for a badge. */
    readonly bm: number;
  }

  /** Gifts for the player's level. */
  interface sjyl_241 {
    readonly bh: number;
    /**
     * The finished sentence with the level in it; the item adds the player's progress behind it.
     */
    readonly cjnr: string;
    /** The level comes first. */
    readonly cjcs: readonly number[];
    /** The copies for all players together. */
    readonly rsxz: number;
    readonly reward: GoodsList;
  }

  /** Gifts for gathered treasures. */
  interface jbhl_242 {
    readonly bh: number;
    readonly cjnr: string;
    /** The count comes first. */
    readonly cs: readonly number[];
    readonly reward: GoodsList;
    /** The screen where treasures are gathered. */
    readonly tz: number;
  }

  /** What the places of that rank bring. */
  interface jbhlph_242 {
    readonly bh: number;
    /** The first and the last place. */
    readonly pmqj: readonly number[];
    readonly reward: GoodsList;
  }

  /** What a period's token is exchanged for. */
  interface xsdh_243 {
    readonly bh: number;
    /**
     * 1 or 2, the week since the opening in which the exchange row applies.
     */
    readonly qs: number;
    /** Their first entries count. */
    readonly reward: GoodsList;
    readonly cost: GoodsList;
    /** How often in the period. */
    readonly dhcs: number;
    /** 1 for a badge. */
    readonly cz: number;
  }
}

const { xinfu_tehui, shengji_youli, jubao_haoli, limit_exchange, jbp } = UIConstEnum;
/**
 * Paid offers get this plus their bh. Both xfth_240 and chongzhi_602 work that sum out, so they
 * have to stay in step.
 */
const FIRST_PRODUCT = 24_000;

type Offer = readonly [name: string, limit: number, price: number, badge: number, ...GoodsList];

/**
 * The place in the list becomes bh and, for a price above 0, the product's id. Inserting a line in
 * the middle renumbers the later ones, and counts kept under the old numbers would then belong to
 * other offers; append instead.
 */
const OFFERS: readonly Offer[] = [
  ['开服贺礼', 1, 0, 0, [JADE, 0, 100], [1, 1001, 20], [STONES, 0, 20_000]],
  ['启程礼包', 3, 6, 0, [JADE, 0, 120], [1, 1202, 30], [1, 1120, 5]],
  ['寻兽礼包', 3, 30, 1, [JADE, 0, 360], [1, 1124, 10], [1, 1102, 1]],
  ['灵宝礼包', 2, 68, 0, [JADE, 0, 800], [1, 1145, 20], [1, 1122, 5]],
  ['山海厚礼', 1, 128, 1, [JADE, 0, 1680], [1, 1301, 2], [1, 1118, 20]],
];

type LevelGift = readonly [level: number, copies: number, ...GoodsList];

/**
 * The second number is shared by the whole server: 500 copies at level 10, 20 at level 60.
 */
const LEVEL_GIFTS: readonly LevelGift[] = [
  [10, 500, [JADE, 0, 50], [1, 1001, 10]],
  [20, 300, [JADE, 0, 100], [1, 1202, 20], [1, 1123, 5]],
  [30, 200, [JADE, 0, 150], [1, 1120, 5], [1, 1115, 5]],
  [40, 100, [JADE, 0, 200], [1, 1124, 5], [1, 1102, 1]],
  [50, 50, [JADE, 0, 300], [1, 1145, 10], [1, 1102, 2]],
  [60, 20, [JADE, 0, 500], [1, 1301, 1], [1, 1118, 10]],
];

/**
 * A running total and not a step: the second tier is reached at 5 treasures, not at 2 + 5.
 */
const TREASURES: readonly (readonly [count: number, ...GoodsList])[] = [
  [2, [JADE, 0, 50], [STONES, 0, 20_000]],
  [5, [JADE, 0, 80], [1, 1115, 5]],
  [10, [JADE, 0, 120], [1, 1202, 30]],
  [15, [JADE, 0, 180], [1, 1102, 2]],
  [20, [JADE, 0, 250], [1, 1145, 10], [1, 1120, 10]],
  [28, [JADE, 0, 400], [1, 1301, 1], [1, 1124, 10]],
];

/**
 * Both ends of a range belong to it, and each range starts right after the one before, so no place
 * up to 9999 falls through or counts twice. Place 10 still gets 800 jade, place 11 gets 500.
 */
const PLACES: readonly (readonly [first: number, last: number, jade: number, parcels: number])[] = [
  [1, 1, 2000, 20],
  [2, 2, 1500, 15],
  [3, 3, 1200, 12],
  [4, 10, 800, 8],
  [11, 50, 500, 5],
  [51, 100, 300, 3],
  [101, 9999, 100, 1],
];

type Exchange = readonly [item: number, count: number, tokens: number, limit: number, badge?: 1];

/**
 * The last line gives one of item 1301 for 60 tokens, twice a period, so taking both costs 120.
 * Keep the list under 100 lines, because the ids of the periods lie 100 apart: 101 to 108 for the
 * first, 201 to 208 for the second.
 */
const EXCHANGES: readonly Exchange[] = [
  [1001, 10, 4, 50],
  [1120, 3, 6, 20],
  [1202, 20, 8, 20],
  [1122, 1, 12, 10],
  [1124, 5, 16, 10],
  [1145, 5, 20, 10],
  [1102, 2, 30, 5],
  [1301, 1, 60, 2, 1],
];

/**
 * The id comes from tokenOf, as it does in the cost of the exchanges, so the item described here
 * is the one they take. Period 1 gives 3100170.
 */
const token = (period: number, name: string, miaoshu: string) => {
  const id = tokenOf(period);
  return { id, name, icon: id, quality: 4, leixing: item_type.cost, miaoshu };
};

export default {
  xfth_240: OFFERS.map(([name, gmcs, price, bm, ...reward], index) => {
    const bh = index + 1;
    // A price of 0 stops at the && and leaves czsp 0, which marks a free offer. The second offer
    // costs 6 and gets 24002.
    return { bh, name, gmcs, czsp: price && FIRST_PRODUCT + bh, reward, bm };
  }),
  chongzhi_602: OFFERS.flatMap(([name, , price], index) =>
    price ? product(FIRST_PRODUCT + index + 1, price, name) : [],
  ),
  sjyl_241: LEVEL_GIFTS.map(([level, rsxz, ...reward], index) => {
    // The level goes into the text and into cjcs from one number, so what is shown and what is
    // tested agree.
    return { bh: index + 1, cjnr: `角色等级达到${level}级`, cjcs: [level], rsxz, reward };
  }),
  jbhl_242: TREASURES.map(([count, ...reward], index) => {
    return { bh: index + 1, cjnr: `累计聚宝${count}次`, cs: [count], reward, tz: jbp };
  }),
  jbhlph_242: PLACES.map(([first, last, jade, parcels], index) => ({
    bh: index + 1,
    pmqj: [first, last],
    reward: [
      [JADE, 0, jade],
      [1, 1102, parcels],
      [1, 1145, 2 * parcels],
    ] as const,
  })),
  xsdh_243: [1, 2].flatMap((qs) =>
    EXCHANGES.map(([item, count, tokens, dhcs, cz = 0], index) => ({
      bh: 100 * qs + index + 1,
      qs,
      reward: [[1, item, count]] as const,
      cost: [[1, tokenOf(qs), tokens]] as const,
      dhcs,
      cz,
    })),
  ),
  daoju_201: [
    token(1, '庆典喜枣', '开服庆典时人人分得的红枣，可兑换灵物。'),
    token(2, '庆典莲瓣', '灯会过后漂在河上的莲瓣，可兑换灵物。'),
  ],
  h_124: [
    { id: xinfu_tehui, bjt: 'shopBg', lhid: kindCalled('taotie') },
    { id: shengji_youli, bjt: 'levelGiftBg', lhid: kindCalled('qinglong') },
    { id: jubao_haoli, bjt: 'shopBg', lhid: kindCalled('pixiu') },
    { id: limit_exchange, bjt: 'festivalBg', lhid: kindCalled('baize') },
  ],
} satisfies TableRows;
