/*
 * Declares the three tables of the seats and supplies rows for them and for the shared tables that
 * they lean on: passes, the product, the item, constants, messages and rules. The rows are
 * computed from the short lists and numbers above the export. Ids tie them together, so the passes
 * name the product and the seats pay the merit item. The rules text repeats some constants in
 * words, such as the five safe minutes, and has to change with them.
 */
import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, ITEM, JADE } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { MERIT, WISDOM } from './rewards';

/**
 * Extends the shared interface by these tables, which lets the check at the end of the export find
 * a wrong column. It exists for the type checker alone.
 */
declare module '@/tables/Tables' {
  interface Tables {
    shwdjt_604: shwdjt_604;
    shwdgdb_604: shwdgdb_604;
    shwdzl_604: shwdzl_604;
  }

  /** The seats, which all rooms have alike. */
  interface shwdjt_604 {
    readonly id: number;
    /** Its name. */
    readonly gd: string;
    /** What it pays each time: merit and a currency. */
    readonly reward: GoodsList;
  }

  /** The merit levels. */
  interface shwdgdb_604 {
    readonly dj: number;
    /** The merit that it takes, the first one none. */
    readonly gd: number;
    /** What it adds to the pay, in hundredths of a percent. */
    readonly reward: number;
  }

  /** The steps of the pass. */
  interface shwdzl_604 {
    readonly id: number;
    /** The merit that it takes. */
    readonly gd: number;
    readonly reward: GoodsList;
    /**
     * The richer goods of the same step, which are claimed apart from the first ones.
     */
    readonly reward2: GoodsList;
  }
}

/**
 * Pass ids count on from here, 5001 to 5012.
 */
const FIRST_PASS = 5000;
/**
 * Shared by the passes and the product row, which have to name the same id for a purchase to find
 * its pass.
 */
const PASS_PRODUCT = 60_401;
/**
 * Passes follow each other without a gap: the first covers days 1 to 30, the second 31 to 60 and
 * the last 331 to 360.
 */
const DAYS_OF_PASS = 30;
const PASSES = 12;
const PASS_STEPS = 20;
/**
 * The steps are evenly spaced, from 450 merit for the first to 9,000 for the twentieth.
 */
const MERIT_A_STEP = 450;

/**
 * The position gives the seat id, so the order matters: the best seat is first and the mortal one
 * has to stay eighth.
 */
const SEATS: readonly (readonly [name: string, merit: number, wisdom: number])[] = [
  ['人皇坛', 10, 5],
  ['地皇坛', 6, 3],
  ['地皇坛', 6, 3],
  ['天皇坛', 4, 2],
  ['天皇坛', 4, 2],
  ['天皇坛', 4, 2],
  ['天皇坛', 4, 2],
  ['凡间', 2, 1],
];
/**
 * Has to rise and start with 0, so that a player without merit has a level too.
 */
const LEVELS = [0, 500, 2_000, 5_000, 10_000, 20_000, 40_000, 70_000, 110_000, 160_000];
/**
 * The first level adds nothing. With 12,640 merit a player has passed 10,000 and is on level 5,
 * which adds 4 × 300 = 1,200, or 12 percent.
 */
const BONUS_A_LEVEL = 300;

/**
 * In the pass, odd ids give wisdom and even ones jade as the first reward. The second reward grows
 * with each step, and its item by one every five steps: step 6 gives 200 wisdom, 130 jade and 2 of
 * the item.
 */
export default {
  shwdjt_604: SEATS.map(([gd, merit, wisdom], index) => ({
    id: index + 1,
    gd,
    reward: [
      [ITEM, MERIT, merit],
      [WISDOM, 0, wisdom],
    ],
  })),
  shwdgdb_604: LEVELS.map((gd, index) => ({ dj: index + 1, gd, reward: index * BONUS_A_LEVEL })),
  shwdzl_604: Array.from({ length: PASS_STEPS }, (_, index) => ({
    id: index + 1,
    gd: MERIT_A_STEP * (index + 1),
    reward: [index % 2 ? [JADE, 0, 40] : [WISDOM, 0, 60]] as GoodsList,
    reward2: [
      [WISDOM, 0, 100 + 20 * index],
      [JADE, 0, 80 + 10 * index],
      [ITEM, 1123, 1 + Math.floor(index / 5)],
    ],
  })),
  zl_010: Array.from({ length: PASSES }, (_, index) => ({
    id: FIRST_PASS + index + 1,
    lx: PassKind.SanHuang,
    qs: index + 1,
    cz: PASS_PRODUCT,
    qsts: DAYS_OF_PASS * index + 1,
    jsts: DAYS_OF_PASS * (index + 1),
    name: '问道战令',
    bjt: 'sanhuang',
    mf: '免费',
    tj: '功德',
    jj: '进阶',
  })),
  chongzhi_602: [product(PASS_PRODUCT, 68, '问道战令')],
  xitong_204: [{ ID: UIConstEnum.sanhuang, open: [[1, 1005]] }],
  daoju_201: [
    {
      id: MERIT,
      name: '功德',
      icon: MERIT,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '静坐问道，一念一功德。',
    },
  ],
  xtcs_206: [
    { id: Constant.MostRobsBought, num: 5 },
    { id: Constant.RobPrice, other: [[JADE, 0, 50]] },
    { id: Constant.Period, num: 60 },
    { id: Constant.RobbedShare, other: [[2_000, 4_000]] },
    { id: Constant.EarlyShare, num: 5_000 },
    { id: Constant.SecondsBeforeMove, num: 30 },
    { id: Constant.SearchRest, num: 10 },
    { id: Constant.Blessing, num: 2_000 },
    { id: Constant.Rooms, num: 8 },
    { id: Constant.MostRecords, num: 30 },
    { id: Constant.MortalShare, num: 20 },
    { id: Constant.MostFound, num: 10 },
    {
      id: Constant.BattleRewards,
      other: [
        [ITEM, 1118, 2],
        [ITEM, 1120, 1],
      ],
    },
    { id: Constant.SafeMinutes, num: 5 },
  ],
  ztm_007: [
    { id: 10_255, wz: '席位已被他人占据' },
    { id: 10_256, wz: '今日问道时长已用尽' },
    { id: 10_257, wz: '对方已离开席位' },
  ],
  shuoming_603: [
    {
      id: 2401,
      neirong: [
        '[b]三皇座[/b]',
        '1. 择一空席静坐问道，每分钟可得功德与问道，每日最多问道8小时。',
        '2. 提前结束问道，只能获得[color=#0b6000]部分[/color]累计收益。',
        '3. 可消耗掠夺次数挑战席位上的修士，获胜便夺得其部分收益，亦可占领席位。',
        '4. 入座5分钟内不可被掠夺；凡间问道不受掠夺，收益较少。',
        '5. 功德越高，功德等级越高，问道收益随之提升。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
