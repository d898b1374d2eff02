import { madeUpPower } from '@/battle/BuZhen/madeUpTeam';
import { item_type } from '@/core/enums/ComConst';
import { StringUtil } from '@/core/utils/StringUtil';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { DEW, PET_EXPERIENCE } from './dailyTier';
import {
  everyFloors,
  FLOORS,
  FLOORS_A_NODE,
  FLOORS_A_STEP,
  guardianOf,
  keeperOf,
  STEPS_A_LEVEL,
} from './floors';

declare module '@/tables/Tables' {
  interface Tables {
    jcyt_213: jcyt_213;
    jcmb_213: jcmb_213;
    jcmeiri_213: jcmeiri_213;
    jcytzl_213: jcytzl_213;
  }

  /** Floors of the demon tower, from 1 on. */
  interface jcyt_213 {
    readonly id: number;
    /** The power that it takes, as it is written. */
    readonly tjzl: string;
    /** Of its guardian. */
    readonly model: number;
  }

  /** What clearing single floors brings. */
  interface jcmb_213 {
    readonly id: number;
    readonly cengshu: number;
    readonly award: GoodsList;
  }

  /** What a day brings, from a floor on. */
  interface jcmeiri_213 {
    readonly id: number;
    readonly cengshu: number;
    /** All tiers begin with the same two things. */
    readonly award: GoodsList;
  }

  /** The tower's pass: a row a step. */
  interface jcytzl_213 {
    readonly id: number;
    /** The level of the pass that it belongs to. */
    readonly qs: number;
    /** The floor that unlocks it. */
    readonly tongguan: number;
    /** The first is given without the paid track. */
    readonly mianfei: GoodsList;
    readonly fufei: GoodsList;
  }
}

const PEACH = 3_200_010;
const PILL = 3_200_020;
const FEATHER = 1201;
const POUCH = 1115;

const FIRST_PASS = 1001;
const FIRST_PRODUCT = 11_201;
const PRICES = [30, 68, 98];
const { demon_tower, SixiangTa_MainView } = UIConstEnum;

/** Turns with the steps. */
const FREE = [
  [JADE, 0, 50],
  [ITEM, PEACH, 2],
  [JADE, 0, 60],
  [ITEM, POUCH, 5],
] as const;

export default {
  jcyt_213: everyFloors(1).map((floor) => ({
    id: floor,
    tjzl: StringUtil.convertNumber(madeUpPower(keeperOf(floor)), 1),
    model: guardianOf(floor),
  })),
  jcmb_213: everyFloors(FLOORS_A_NODE).map((cengshu, index) => ({
    id: index + 1,
    cengshu,
    award: [
      [ITEM, PILL, 1 + Math.floor(index / 3)],
      [ITEM, FEATHER, 100 + 50 * index],
      [JADE, 0, 40 + 10 * index],
    ] as const,
  })),
  // The last one begins at the top: nobody gets further within it.
  jcmeiri_213: everyFloors(FLOORS_A_NODE).map((cengshu, index) => ({
    id: index + 1,
    cengshu,
    award: [
      [PET_EXPERIENCE, 0, 1600 + 800 * index],
      [ITEM, DEW, 12 + 4 * index],
    ] as const,
  })),
  jcytzl_213: everyFloors(FLOORS_A_STEP).map((tongguan, index) => ({
    id: index + 1,
    qs: 1 + Math.floor(index / STEPS_A_LEVEL),
    tongguan,
    mianfei: FREE.slice(index % FREE.length, (index % FREE.length) + 1),
    fufei: [
      [ITEM, FEATHER, 200 + 20 * index],
      [JADE, 0, 80 + 10 * index],
      [STONES, 0, 5000 + 1000 * index],
      [ITEM, PILL, 1 + Math.floor(index / 5)],
    ] as const,
  })),
  zl_010: PRICES.map((_, index) => ({
    id: FIRST_PASS + index,
    lx: PassKind.DemonTower,
    qs: index + 1,
    cz: FIRST_PRODUCT + index,
    mf: '免费',
    tj: '通关层数',
    jj: '进阶',
    bjt: 'demonTower',
    name: '妖塔战令',
  })),
  chongzhi_602: PRICES.map((price, index) => product(FIRST_PRODUCT + index, price, '妖塔战令')),
  daoju_201: [
    {
      id: PET_EXPERIENCE,
      name: '异兽经验',
      icon: PET_EXPERIENCE,
      quality: 2,
      leixing: item_type.huobi,
      miaoshu: '异兽登塔历练，所见所得都在其中。',
    },
  ],
  xbq_117: [
    { id: SixiangTa_MainView, name: '四象塔' },
    { id: demon_tower, name: '九层妖塔' },
  ],
  xtcs_206: [
    // From this floor on the tower can be climbed automatically.
    { id: 101_401, num: 10 },
  ],
  shuoming_603: [
    {
      id: 1311,
      neirong: `1. 妖塔共有${FLOORS}层，击败守塔的妖兽便可登上一层。\n2. 每登上十层可领取一次通关奖励。\n3. 每日奖励以早上8点时所在的层数为准，层数越高奖励越丰厚。\n4. 激活妖塔战令后可自动挑战，直到败下阵来。`,
    },
  ],
} satisfies TableRows;
