/*
 * Supplies the rows for a board of fifteen prizes, what each draw on it costs, the packs that sell
 * draw items, and the text of the rules. The row types are merged into the shared `Tables`, so
 * `satisfies TableRows` can check the literals below. Board and prices both take their length from
 * `PRIZES`, while the number fifteen in the rules text is written by hand and has to follow it.
 */
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { Pack } from '@/tables/Pack';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { AWAKENING_STONE, DRAW_ITEM, INCENSE, LAW_FORMS, runeId, shardOf } from './lawForms';

declare module '@/tables/Tables' {
  interface Tables {
    fxjc_618: fxjc_618;
    fxcj_618: fxcj_618;
    /** Packs beside the board. */
    fxlb_618: Pack;
  }

  /** The board of prizes. */
  interface fxjc_618 {
    readonly id: number;
    readonly key: number;
    /** 1 for the grand prize, whose list holds the choices. */
    readonly dw: number;
    readonly award: GoodsList;
  }

  /** The price of each draw, from the first one on. */
  interface fxcj_618 {
    readonly id: number;
    readonly consume: GoodsList;
  }
}

/**
 * Ties the paid pack to its product: `czsp` of pack 3 and the row in `chongzhi_602` must carry the
 * same id.
 */
const PAID_PACK = 618_001;

/**
 * The place here decides the id: the first entry becomes row 2, the last of the fourteen row 15.
 */
const PRIZES: readonly GoodsList[number][] = [
  [1, INCENSE, 40],
  [1, runeId(1, 4), 1],
  [JADE, 0, 200],
  [1, runeId(4, 3), 2],
  [1, AWAKENING_STONE, 5],
  [STONES, 0, 50_000],
  [1, DRAW_ITEM, 2],
  [1, runeId(3, 3), 2],
  [1, INCENSE, 20],
  [1, runeId(2, 3), 2],
  [1, shardOf(2), 10],
  [1, 1120, 40],
  [1, runeId(2, 4), 1],
  [1, shardOf(4), 20],
];

/**
 * Prices climb by one item after three draws: draws 1 to 3 take 1 each, draws 13 to 15 take 5, so
 * a full board takes 45.
 */
export default {
  fxjc_618: [
    { id: 1, key: 1, dw: 1, award: LAW_FORMS.map((_, index) => [1, shardOf(index), 50] as const) },
    ...PRIZES.map((prize, index) => ({ id: index + 2, key: index + 2, dw: 2, award: [prize] })),
  ],
  fxcj_618: Array.from({ length: PRIZES.length + 1 }, (_, index) => ({
    id: index + 1,
    consume: [[1, DRAW_ITEM, Math.ceil((index + 1) / 3)]] as const,
  })),
  fxlb_618: [
    { id: 1, name: '晨钟小礼', czlx: 1, xgcs: 1, reward: [[1, DRAW_ITEM, 1]] },
    { id: 2, name: '问道香囊', czlx: 1, xgcs: 5, cost: [[JADE, 0, 100]], reward: [[1, DRAW_ITEM, 1]] },
    {
      id: 3,
      name: '法相珍藏',
      czlx: 2,
      xgcs: 2,
      czsp: PAID_PACK,
      reward: [
        [1, DRAW_ITEM, 10],
        [1, AWAKENING_STONE, 10],
      ],
    },
  ],
  chongzhi_602: [product(PAID_PACK, 68, '法相珍藏')],
  shuoming_603: [
    {
      id: 3702,
      neirong: [
        '[b]悟道[/b]',
        '1. 先选择一种法相碎片作为大奖，悟道途中可随时更换。',
        '2. 每轮共有十五份奖励，每份只能获得一次，[color=#0b6000]最多十五次必得大奖[/color]。',
        '3. 获得大奖后，奖励全部重置，可重新选择大奖。',
        '4. 礼包按每日或每周限购，到期重置。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
