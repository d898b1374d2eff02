/*
 * Supplies the table rows behind the spirit draw: prices, the wishes and prizes of two periods,
 * the packs, the two items and the rule text. Client and zone read the same rows, so a change here
 * moves both. The period number ties a row of wishes to its packs.
 */
import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BEST_SPIRITS, DRAW_ITEM, OWN_CHOICE, PICKS, RED, spiritsOf } from './wishedSpirits';

declare module '@/tables/Tables' {
  interface Tables {
    Y_119: Y_119;
    Y_121: Y_121;
    Y_122: Y_122;
  }

  /** What one draw and ten of them cost. */
  interface Y_119 {
    readonly id: number;
    readonly single_item_loss: GoodsList;
    readonly multi_item_loss: GoodsList;
  }

  /** The wishes of each period. */
  interface Y_121 {
    readonly id: number;
    /** The first and the third wish. */
    readonly csys: GoodsList;
    /** The second one: an item that holds what can be picked, and how many are picked. */
    readonly zxys: GoodsList;
    readonly zxcs: number;
    /** Some of what can be drawn. */
    readonly bjys: GoodsList;
  }

  /** Packs beside the draw. */
  interface Y_122 {
    readonly id: number;
    readonly giftId: number;
    /** The period that has it. */
    readonly qs: number;
    readonly name: string;
    readonly xhcs: number;
    /** The product that is paid with money, or 0. */
    readonly czid: number;
    readonly yb: GoodsList;
    readonly icon: GoodsList;
  }
}

/**
 * The zone derives the period from the week and looks up the row with that id. Another period
 * needs its number here, a pair in WISHES and a higher count in the zone.
 */
const PERIODS = [1, 2];
const [CRYSTAL, ESSENCE] = [110_915, 110_914];
const [lotus = 0, cicada = 0, tortoise = 0, crow = 0, fox = 0] = BEST_SPIRITS;
/**
 * One pair for each period, in the order of PERIODS. The first of a pair is wish 1 and the second
 * is wish 3, so period 1 has the fox and the crow.
 */
const WISHES = [
  [fox, crow],
  [tortoise, lotus],
];

const paidPack = (period: number) => 122_000 + period;
const one = (item: number) => [1, item, 1] as const;

const packs = (period: number) => {
  // The tens of the id hold the period: place 3 in period 2 gets 23, while giftId stays 3. An
  // eleventh place in period 1 would clash with 21.
  const pack = (place: number) => ({ id: 10 * period + place, giftId: place, qs: period });
  return [
    { ...pack(1), name: '灵火小礼', xhcs: 1, icon: [one(DRAW_ITEM)] },
    { ...pack(2), name: '聚火香囊', xhcs: 5, yb: [[JADE, 0, 120]], icon: [one(DRAW_ITEM)] },
    {
      ...pack(3),
      name: '炼神珍藏',
      xhcs: 2,
      czid: paidPack(period),
      icon: [
        [1, DRAW_ITEM, 10],
        [1, CRYSTAL, 5],
      ],
    },
  ] as const;
};

/**
 * The best spirits in bjys are there to be seen: the zone takes them out before it picks a plain
 * prize. The rule text speaks of 10 points a draw and 30 draws to a red spirit, which must agree
 * with STEP and UNTIL_RED in the zone.
 */
export default {
  Y_119: [{ id: 1, single_item_loss: [[1, DRAW_ITEM, 1]], multi_item_loss: [[1, DRAW_ITEM, 10]] }],
  Y_121: PERIODS.map((period, index) => ({
    id: period,
    csys: (WISHES[index] ?? []).map(one),
    zxys: [one(OWN_CHOICE)],
    zxcs: PICKS,
    bjys: [
      ...(WISHES[index] ?? []).map(one),
      one(cicada),
      ...spiritsOf(RED).slice(0, 3).map(one),
      [1, CRYSTAL, 2],
      [1, ESSENCE, 5],
    ],
  })),
  Y_122: PERIODS.flatMap(packs),
  chongzhi_602: PERIODS.map((period) => product(paidPack(period), 68, '炼神珍藏')),
  daoju_201: [
    {
      id: DRAW_ITEM,
      name: '炼神灵火',
      icon: DRAW_ITEM,
      quality: 4,
      leixing: item_type.cost,
      miaoshu: '一点不灭的灵火，在召唤殿中可炼出元神。',
      tiaozhuan: UIConstEnum.YuanShengChoujiang,
    },
    {
      id: OWN_CHOICE,
      name: '自选炫绿元神',
      icon: OWN_CHOICE,
      quality: 6,
      leixing: item_type.cost,
      miaoshu: '从中选定三个元神作为心愿，心愿达成时得其中之一。',
      reward: BEST_SPIRITS.map(one),
    },
  ],
  xbq_117: [{ id: UIConstEnum.YuanShengChoujiang, name: '元神' }],
  shuoming_603: [
    {
      id: 2301,
      neirong: [
        '[b]元神召唤[/b]',
        '1. 每日可免费炼神一次，其余每次消耗一份[color=#0b6000]炼神灵火[/color]。',
        '2. 先选定心愿：每次炼神心愿值增加10点，满后必得所愿的元神。',
        '3. 自选心愿须选定三个炫绿元神，达成时随机得其中之一。',
        '4. 每炼三十次必得一个红色元神。',
        '5. 每期持续一周，心愿与礼包随之更换。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
