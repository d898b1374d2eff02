/*
 * Builds the tables of the star event from one list of steps. The steps are repeated for each
 * period to give the reward rows, and every row's price goes into a product that the row names by
 * id. A second list, made from the pets that can be chosen, gives both the fragment items and the
 * recipes that turn them into a pet, so the two share their ids.
 */
import { EFragmentType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import { KINDS, kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CHOSEN_STAR, isCandidate } from './chosenStar';

declare module '@/tables/Tables' {
  interface Tables {
    zxsx_245: zxsx_245;
  }

  /** Rewards for the stars of the chosen pet. */
  interface zxsx_245 {
    /**
     * Unique across periods; claims of the free reward name it.
     */
    readonly id: number;
    /** The period. */
    readonly qs: number;
    /**
     * Stars the chosen pet must reach.
     */
    readonly star: number;
    /** The free reward, and the one that costs money. */
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
    /** How many fragments of the chosen pet are added to the latter. */
    readonly zdys: number;
    /** The latter's product. */
    readonly czsp: number;
  }
}

const { zixuan_shengxing, XianShiHuoDong } = UIConstEnum;
const NAME = '自选升星';
const PERIODS = [1, 2];
/**
 * Used for the recipe and for the item's text, which must agree.
 */
const CARDS_FOR_PET = 50;
/**
 * A fragment's item id is this plus the pet's kind.
 */
const FIRST_CARDS = 5_000_000;
const FIRST_PRODUCT = 223_000;

/**
 * The order matters, as the rows are built by taking the tuple apart; cards becomes zdys.
 */
type Step = readonly [star: number, price: number, cards: number, free: GoodsList, paid: GoodsList];

/**
 * The first step has 0 cards, so its paid reward is the listed goods alone.
 */
const STEPS: readonly Step[] = [
  [
    5,
    6,
    0,
    [[JADE, 0, 100]],
    [
      [JADE, 0, 120],
      [1, 1301, 1],
    ],
  ],
  [
    6,
    12,
    5,
    [
      [JADE, 0, 150],
      [1, 1202, 20],
    ],
    [
      [JADE, 0, 240],
      [1, 1301, 2],
    ],
  ],
  [
    7,
    30,
    10,
    [
      [JADE, 0, 200],
      [1, 1202, 30],
    ],
    [
      [JADE, 0, 600],
      [1, 1301, 4],
    ],
  ],
  [
    8,
    68,
    15,
    [
      [JADE, 0, 250],
      [1, 1301, 1],
    ],
    [
      [JADE, 0, 1280],
      [1, 1301, 8],
    ],
  ],
  [
    9,
    68,
    15,
    [
      [JADE, 0, 300],
      [1, 1301, 1],
    ],
    [
      [JADE, 0, 1280],
      [1, 1301, 8],
    ],
  ],
  [
    10,
    128,
    25,
    [
      [JADE, 0, 400],
      [1, 1301, 2],
    ],
    [
      [JADE, 0, 2480],
      [1, 1102, 5],
    ],
  ],
  [
    12,
    198,
    35,
    [
      [JADE, 0, 600],
      [1, 1301, 3],
    ],
    [
      [JADE, 0, 3880],
      [1, 1102, 8],
    ],
  ],
  [
    15,
    328,
    50,
    [
      [JADE, 0, 1000],
      [1, 1301, 5],
    ],
    [
      [STONES, 0, 1_000_000],
      [1, 1102, 15],
    ],
  ],
];

/**
 * Price is kept beside the row, because the reward table has no column for it.
 */
const ROWS = PERIODS.flatMap((qs) =>
  STEPS.map(([star, price, zdys, reward1, reward2], index) => {
    // Period 2, eighth step gives 208 and product 223208. The id follows from the position, so
    // inserting a step shifts those after it, and more than 100 steps would run into the next
    // period's ids.
    const id = 100 * qs + index + 1;
    return { price, row: { id, qs, star, reward1, reward2, zdys, czsp: FIRST_PRODUCT + id } };
  }),
);

/** Those of the iridescent bird come with the first days' gifts. */
const CARDS = KINDS.filter(({ id, grade }) => isCandidate(grade, 5) && id !== kindCalled('luanniao@150')).map(
  ({ id: hero, name }) => ({ id: FIRST_CARDS + hero, hero, name }),
);

export default {
  zxsx_245: ROWS.map(({ row }) => row),
  chongzhi_602: ROWS.map(({ price, row }) => product(row.czsp, price, NAME)),
  daoju_201: CARDS.map(({ id, hero, name }) => ({
    id,
    name: `${name}碎片`,
    icon: hero,
    quality: 6,
    leixing: item_type.frag,
    leixing2: EFragmentType.Card,
    miaoshu: `集齐 ${CARDS_FOR_PET} 片可唤来${name}。`,
    fangshi: 1,
    piliang: 1,
    tiaozhuan: UIConstEnum.yishou,
  })),
  hecheng_212: CARDS.map(({ id, hero }) => ({ id, hero, num: CARDS_FOR_PET })),
  huodong_209: [
    {
      id: CHOSEN_STAR,
      type: zixuan_shengxing,
      main_icon: XianShiHuoDong,
      name: NAME,
      icon: 'chosen-star',
      paixu: 1,
    },
  ],
  xitong_204: [{ ID: zixuan_shengxing, name: NAME, or: 1, ios: 1 }],
} satisfies TableRows;
