import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BOONS } from './boons';
import { Constant } from './constants';
import { FINDS } from './finds';

declare module '@/tables/Tables' {
  interface Tables {
    zxjz_219: zxjz_219;
    zxbuff_219: zxbuff_219;
    zxxjsr_219: zxxjsr_219;
    zxzl_219: zxzl_219;
    zxcj_219: zxcj_219;
  }

  /** What lies under the cells of the sword formation, and its guardians. */
  interface zxjz_219 {
    readonly id: number;
    /** Its kind: see `eventIndex`. */
    readonly lx: number;
    /** Its figure; 0 for what is a picture. */
    readonly model: number;
    readonly pic: string;
    /** The layer. */
    readonly cs: number;
  }

  /** Buffs of the sword formation. */
  interface zxbuff_219 {
    readonly id: number;
    readonly name: string;
    readonly pic: string;
    /** 2 to 4. */
    readonly pz: number;
    readonly ms: string;
    /** The camps that it strengthens. */
    readonly sxzy: readonly number[];
  }

  /** What the merchant may offer: the first of each list counts. */
  interface zxxjsr_219 {
    readonly id: number;
    readonly name: string;
    readonly item: GoodsList;
    readonly cost: GoodsList;
  }

  /** Steps of the pass, by the layers cleared in a season. */
  interface zxzl_219 {
    readonly id: number;
    readonly cs: number;
    readonly reward: GoodsList;
    readonly reward2: GoodsList;
  }

  /** Achievements, by the clears of the third layer. */
  interface zxcj_219 {
    readonly id: number;
    readonly tgcs: number;
    readonly reward: GoodsList;
  }
}

const SWORD_POINTS = AttrNameConst.sword_point;
const [PEACH, PILL, FEATHER, SOULFLAME, STONE, EGG, SCROLL] = [
  3_200_010, 3_200_020, 1201, 1202, 3_100_040, 1301, 1145,
];

const GOODS: readonly (readonly [
  name: string,
  item: number,
  count: number,
  currency: number,
  price: number,
])[] = [
  ['灵兽蛋', EGG, 1, JADE, 280],
  ['莲华金丹', PILL, 2, SWORD_POINTS, 120],
  ['淬灵石', STONE, 50, SWORD_POINTS, 40],
  ['千年蟠桃', PEACH, 5, SWORD_POINTS, 80],
  ['魂火', SOULFLAME, 30, JADE, 120],
  ['凤羽', FEATHER, 200, SWORD_POINTS, 60],
  ['神通残卷', SCROLL, 5, SWORD_POINTS, 100],
  ['灵石袋', 1115, 10, JADE, 60],
];

const FIRST_SEASON = 4001;
const PASS_PRODUCT = 21_901;
const SEASONS = 24;
const DAYS_A_SEASON = 30;
const LAYERS_A_STEP = 3;
const STEPS = 30;
const CLEARS = [1, 3, 5, 10, 15, 20, 30, 50, 80, 120];

/** Turns with the steps. */
const FREE = [
  [JADE, 0, 40],
  [SWORD_POINTS, 0, 40],
  [ITEM, PEACH, 2],
  [STONES, 0, 8000],
] as const;

export default {
  zxjz_219: FINDS.map(({ id, kind, pet = 0, picture = '', layer }) => {
    return { id, lx: kind, model: pet, pic: picture, cs: layer };
  }),
  zxbuff_219: BOONS.map(({ name, icon, quality, words, camps }, index) => {
    return { id: index + 1, name, pic: icon, pz: quality, ms: words, sxzy: camps };
  }),
  zxxjsr_219: GOODS.map(([name, item, count, currency, price], index) => ({
    id: index + 1,
    name,
    item: [[ITEM, item, count]] as const,
    cost: [[currency, 0, price]] as const,
  })),
  zxzl_219: fromTo(0, STEPS - 1).map((step) => ({
    id: step + 1,
    cs: LAYERS_A_STEP * (step + 1),
    reward: FREE.slice(step % FREE.length, (step % FREE.length) + 1),
    reward2: [
      [SWORD_POINTS, 0, 60 + 5 * step],
      [JADE, 0, 80 + 10 * step],
      [ITEM, FEATHER, 100 + 20 * step],
      [ITEM, PILL, 1 + Math.floor(step / 6)],
    ] as const,
  })),
  zxcj_219: CLEARS.map((tgcs, index) => ({
    id: index + 1,
    tgcs,
    reward: [
      [SWORD_POINTS, 0, 100 + 50 * index],
      [JADE, 0, 50 + 25 * index],
      [ITEM, PEACH, 2 + index],
    ] as const,
  })),
  zl_010: fromTo(0, SEASONS - 1).map((season) => ({
    id: FIRST_SEASON + season,
    lx: PassKind.SwordFormation,
    qs: season + 1,
    qsts: 1 + DAYS_A_SEASON * season,
    jsts: DAYS_A_SEASON * (season + 1),
    cz: PASS_PRODUCT,
    mf: '免费',
    tj: '通关层数',
    jj: '进阶',
    bjt: 'zhuxian',
    name: '诛仙战令',
  })),
  chongzhi_602: [product(PASS_PRODUCT, 68, '诛仙战令')],
  xtcs_206: [
    // The levels that open the fourth layer and the way past the fights, and the day that opens the sweep.
    { id: Constant.LevelOfLast, num: 40 },
    { id: Constant.SweepDay, num: 7 },
    { id: Constant.SkipLevel, num: 10 },
    // The share of life that is healed, how many rise again, and with how much.
    { id: Constant.Healed, num: 3000 },
    { id: Constant.Risen, num: 1 },
    { id: Constant.LifeOfRisen, num: 10_000 },
    // For a run that is swept, and for one that is over.
    {
      id: Constant.SweepReward,
      other: [
        [SWORD_POINTS, 0, 300],
        [STONES, 0, 60_000],
        [ITEM, PEACH, 5],
        [ITEM, FEATHER, 200],
      ],
    },
    {
      id: 200_608,
      other: [
        [SWORD_POINTS, 0, 100],
        [JADE, 0, 50],
      ],
    },
  ],
  xitong_204: [{ ID: UIConstEnum.zhuxianjianzhen, name: '诛仙剑阵', open: [[1, 1008]], ios: 1 }],
  ztm_007: [
    { id: 31_003, wz: '出战异兽均已阵亡' },
    { id: 31_007, wz: '该商品已售罄' },
  ],
  shuoming_603: [
    {
      id: 1801,
      neirong: [
        '[b]诛仙剑阵[/b]',
        '1. 剑阵共有四层，每层25座剑台，拔出仙剑便知其下所藏。',
        '2. 击败本层所有妖兽后，可挑战守阵异兽，胜利后进入下一层。',
        '3. 异兽的伤势会带入下一场战斗，阵亡的异兽只有遇到援助才能复活。',
        '4. 途中获得的星级和增益仅在本次闯阵中有效。',
        '5. 剑阵每日八点重置，第四层需角色达到40级。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
