/*
 * Lays down the rows from which the funds are sold, shown and paid out. Two funds pay by day and
 * one pays by level in stages; PRODUCTS lists them all and gives each its product id by position.
 * The short lists above the export hold the varying parts, and the export multiplies them into
 * rows. The zone and the client both find a growth stage by its place among the rows of its fund,
 * so the order of these lists is part of the data.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { FundType } from './FundType';

/**
 * Merges the three tables into the shared interface, so that Row<'czjj_239'> and the check by
 * TableRows know their columns.
 */
declare module '@/tables/Tables' {
  interface Tables {
    jjid_238: jjid_238;
    czjj_239: czjj_239;
    czhhjj_238: czhhjj_238;
  }

  /** What funds cost; that of growth is sold in stages, one after the other. */
  interface jjid_238 {
    readonly id: number;
    readonly jjlx: FundType;
    /**
     * Id of the product in chongzhi_602; a fund counts as bought when its record lists this id.
     */
    readonly cz: number;
  }

  /** Levels of the fund of growth. */
  interface czjj_239 {
    /**
     * A claim carries either this id or a stage number in the same field, so ids must stay clear
     * of the stage numbers; here they start at 101.
     */
    readonly id: number;
    /** The stage, from 1 on. */
    readonly js: number;
    /** The level that opens it, and the one from which on it is shown. */
    readonly wjdj: number;
    readonly xsdj: number;
    readonly reward1: GoodsList;
    /** For whoever has bought the stage. */
    readonly reward2: GoodsList;
  }

  /** Days of the other funds. */
  interface czhhjj_238 {
    readonly id: number;
    readonly jjlx: FundType;
    readonly dlts: number;
    readonly reward: GoodsList;
  }
}

type Goods = GoodsList[number];

const { fund, fund_super, fund_luxury, fund_grow } = UIConstEnum;
/**
 * Position in PRODUCTS is added to it: 23800 is super, 23801 luxury, 23802 to 23805 the four
 * stages. Both jjid_238 and chongzhi_602 count this way, so they must map the same list.
 */
const FIRST_PRODUCT = 23800;
const ROWS_OF_STAGE = 100;

interface Stage {
  readonly price: number;
  /** The role's level that shows it. */
  readonly from: number;
  /**
   * Matched by index with FREE and PAID, which have five entries each; a sixth level would get
   * empty rewards.
   */
  readonly levels: readonly number[];
}

const STAGES: readonly Stage[] = [
  { price: 68, from: 1, levels: [20, 30, 40, 50, 60] },
  { price: 98, from: 50, levels: [70, 80, 85, 90, 95] },
  { price: 128, from: 80, levels: [100, 105, 110, 115, 120] },
  { price: 198, from: 100, levels: [130, 140, 150, 160, 170] },
];
/** The city shows the funds when the first level is reached. */
const FROM_FIRST_LEVEL = [[3, 20]] as const;

/**
 * The same five serve each stage: level 20 and level 70 both bring 100 jade.
 */
const FREE: readonly Goods[] = [
  [JADE, 0, 100],
  [1, 1121, 5],
  [JADE, 0, 120],
  [1, 1001, 20],
  [JADE, 0, 150],
];
const PAID: readonly Goods[] = [
  [JADE, 0, 680],
  [1, 1202, 50],
  [JADE, 0, 680],
  [1, 1201, 200],
  [1, 1301, 10],
];

/**
 * The position is the day, so the fourth entry becomes row 104 and is due on day 4.
 */
const SUPER: readonly Goods[] = [
  [JADE, 0, 680],
  [1, 1001, 30],
  [1, 1201, 100],
  [JADE, 0, 280],
  [1, 1121, 20],
  [JADE, 0, 280],
  [1, 1202, 50],
  [STONES, 0, 500_000],
  [JADE, 0, 280],
  [1, 1102, 2],
];
const LUXURY: readonly Goods[] = [
  [JADE, 0, 1_280],
  [1, 1301, 10],
  [1, 1202, 100],
  [JADE, 0, 680],
  [1, 1122, 5],
  [JADE, 0, 680],
  [1, 1145, 20],
  [STONES, 0, 1_000_000],
  [JADE, 0, 680],
  [1, 1102, 5],
];

/**
 * The stages keep their order here, because the nth row of the growth fund is taken for stage n.
 */
const PRODUCTS: readonly (readonly [FundType, price: number, name: string])[] = [
  [FundType.super, 128, '超值基金'],
  [FundType.luxury, 328, '豪华基金'],
  ...STAGES.map(({ price }) => [FundType.grow, price, '成长基金'] as const),
];

const daysOf = (jjlx: FundType, rewards: readonly Goods[]) =>
  rewards.map((reward, index) => ({ id: jjlx * 100 + index + 1, jjlx, dlts: index + 1, reward: [reward] }));

/**
 * The city entry has one condition in two forms: `open` holds the array, `xianshi` the same as
 * JSON text.
 */
export default {
  jjid_238: PRODUCTS.map(([jjlx], index) => ({ id: index + 1, jjlx, cz: FIRST_PRODUCT + index })),
  chongzhi_602: PRODUCTS.map(([, price, name], index) => product(FIRST_PRODUCT + index, price, name)),
  czjj_239: STAGES.flatMap(({ from, levels }, stage) =>
    levels.map((wjdj, index) => ({
      id: (stage + 1) * ROWS_OF_STAGE + index + 1,
      js: stage + 1,
      wjdj,
      xsdj: from,
      reward1: FREE.slice(index, index + 1),
      reward2: PAID.slice(index, index + 1),
    })),
  ),
  czhhjj_238: [...daysOf(FundType.super, SUPER), ...daysOf(FundType.luxury, LUXURY)],
  xtcs_206: [
    {
      id: Constant.BothFunds,
      other: [
        [1, 1301, 10],
        [1, 1202, 100],
        [JADE, 0, 1_280],
      ],
    },
  ],
  xitong_204: [
    { ID: fund_super, name: '超值基金', icon: 'fund-super', paixu: 1, ios: 1 },
    { ID: fund_luxury, name: '豪华基金', icon: 'fund-luxury', paixu: 2, ios: 1 },
    { ID: fund_grow, name: '成长基金', icon: 'fund-grow', paixu: 3, ios: 1 },
    {
      ID: fund,
      name: '基金',
      icon: 'fund',
      main_icon: [fund_super, fund_luxury, fund_grow],
      open: FROM_FIRST_LEVEL,
      xianshi: JSON.stringify(FROM_FIRST_LEVEL),
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 13,
      ios: 1,
    },
  ],
  h_124: [
    { id: fund_super, bjt: 'fundBg', lhid: kindCalled('baize') },
    { id: fund_luxury, bjt: 'fundBg', lhid: kindCalled('qilin') },
    { id: fund_grow, bjt: 'fundBg', lhid: kindCalled('xuanwu') },
  ],
} satisfies TableRows;
