/*
 * Declares the row types of three tables and supplies the game's rows for these and for several
 * shared tables. Most rows are computed from the short lists and numbers at the top, where an
 * entry's position gives its key and often its threshold. The limits for skipping are derived from
 * the same values, so boxes and constants move together. The server's rules and the views read the
 * result through the tables.
 */
import { TaskKind } from '@/player/Task/TaskKind';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { DRAW_ITEM, INCENSE, runeId } from '../Faxiang/lawForms';
import { Constant } from './constants';
import { PieceKind } from './PieceKind';

/**
 * Merges the three row types into the shared Tables interface, so that lookups by table name are
 * typed; it adds nothing at run time.
 */
declare module '@/tables/Tables' {
  interface Tables {
    sljf_618: sljf_618;
    slrw_618: slrw_618;
    slzl_618: slzl_618;
  }

  /** The boxes of a day, by the points that open them. */
  interface sljf_618 {
    readonly key: number;
    /**
     * The day's points at which the box is full; reaching the number exactly is enough.
     */
    readonly fs: number;
    readonly jl: GoodsList;
  }

  /** Tasks; the last one also opens the skipping of rounds. */
  interface slrw_618 {
    readonly key: number;
    /** 1 for tasks of the day. */
    readonly tab: number;
    readonly name: string;
    readonly type: TaskKind;
    /**
     * The server takes the first entry as the goal, or 0 if there is none.
     */
    readonly cs: readonly number[];
    readonly rewards: GoodsList;
  }

  /** The steps of the pass, by the points that they take. */
  interface slzl_618 {
    readonly id: number;
    /**
     * Points of the whole season, not of a day. The server finds a step's id by this number, so no
     * two steps may share it.
     */
    readonly cs: number;
    readonly reward: GoodsList;
    readonly reward2: GoodsList;
  }
}

/**
 * Position decides key and price: the first box opens at 400 points, the fifth at 2,000. A sixth
 * entry would also raise the points that skipping fills up to, from 2,000 to 2,400.
 */
const BOXES: readonly GoodsList[] = [
  [
    [1, INCENSE, 20],
    [STONES, 0, 5_000],
  ],
  [
    [1, INCENSE, 30],
    [JADE, 0, 30],
  ],
  [
    [1, runeId(1, 1), 1],
    [1, INCENSE, 40],
    [JADE, 0, 40],
  ],
  [
    [1, runeId(2, 1), 1],
    [1, INCENSE, 50],
    [JADE, 0, 50],
  ],
  [
    [1, DRAW_ITEM, 1],
    [1, runeId(3, 2), 1],
    [1, INCENSE, 60],
    [JADE, 0, 100],
  ],
];
const POINTS_OF_BOX = 400;

/**
 * Keys follow the order, so inserting a row renumbers those after it. The last row must stay the
 * lasting count of rounds, because the server reads its progress to decide who may skip.
 */
const TASKS: readonly (readonly [tab: number, name: string, TaskKind, goal: number, ...GoodsList])[] = [
  [1, '今日斗法1局', TaskKind.PlayLawGame, 1, [1, INCENSE, 10]],
  [1, '今日斗法3局', TaskKind.PlayLawGame, 3, [1, INCENSE, 20], [STONES, 0, 5_000]],
  [1, '今日斗法获得1000积分', TaskKind.ScoreInLawGame, 1_000, [1, INCENSE, 20], [JADE, 0, 30]],
  [2, '累计斗法获得5000积分', TaskKind.ScoreInLawGame, 5_000, [1, INCENSE, 50], [JADE, 0, 50]],
  [2, '累计斗法获得20000积分', TaskKind.ScoreInLawGame, 20_000, [1, DRAW_ITEM, 2], [JADE, 0, 100]],
  [2, '累计斗法10局', TaskKind.PlayLawGame, 10, [1, INCENSE, 50], [JADE, 0, 50]],
  [2, '累计斗法50局', TaskKind.PlayLawGame, 50, [1, DRAW_ITEM, 3], [JADE, 0, 200]],
];
/**
 * Lower than the last task's goal of 50, so skipping opens long before that task is done.
 */
const ROUNDS_TO_SKIP = 20;

/** A year of seasons. */
const SEASONS = fromTo(1, 12);
/**
 * Seasons follow each other without a gap: the first covers days 1 to 30, the second 31 to 60, the
 * twelfth 331 to 360.
 */
const DAYS_OF_SEASON = 30;
const [PASS_PRODUCT, RESET_PRODUCT] = [61_801, 61_802];
const STEPS = 16;
/**
 * Step 1 takes 600 points and step 16 takes 9,600.
 */
const POINTS_OF_STEP = 600;

export default {
  sljf_618: BOXES.map((jl, index) => ({ key: index + 1, fs: POINTS_OF_BOX * (index + 1), jl })),
  slrw_618: TASKS.map(([tab, name, type, goal, ...rewards], index) => {
    return { key: index + 1, tab, name, type, cs: [goal], rewards };
  }),
  slzl_618: Array.from({ length: STEPS }, (_, index) => ({
    id: index + 1,
    cs: POINTS_OF_STEP * (index + 1),
    reward: [index % 2 ? [JADE, 0, 30] : [1, INCENSE, 30]] as GoodsList,
    reward2: [
      [1, INCENSE, 60 + 5 * index],
      [JADE, 0, 100 + 10 * index],
      [1, DRAW_ITEM, 1 + Math.floor(index / 5)],
    ],
  })),
  zl_010: SEASONS.map((qs) => ({
    id: 11_000 + qs,
    lx: PassKind.FaxiangGame,
    qs,
    cz: PASS_PRODUCT,
    qsts: DAYS_OF_SEASON * (qs - 1) + 1,
    jsts: DAYS_OF_SEASON * qs,
    name: '斗法战令',
    mf: '免费',
    tj: '积分',
    jj: '进阶',
    bjt: 'lawGame',
  })),
  chongzhi_602: [product(PASS_PRODUCT, 68, '斗法战令'), product(RESET_PRODUCT, 6, '重置礼包')],
  xtcs_206: [
    { id: Constant.RoundSeconds, num: 30 },
    { id: Constant.ResetProduct, num: RESET_PRODUCT },
    {
      id: Constant.ResetGift,
      other: [
        [JADE, 0, 60],
        [1, INCENSE, 50],
      ],
    },
    { id: Constant.SkipLimit, num: POINTS_OF_BOX * BOXES.length },
    { id: Constant.SkipProgress, num: ROUNDS_TO_SKIP },
    {
      id: Constant.SkipReward,
      other: [
        [1, INCENSE, 20],
        [STONES, 0, 5_000],
      ],
    },
    { id: Constant.Gain, other: [[10, 20]] },
    { id: Constant.Loss, other: [[10, 20]] },
    { id: Constant.DoubledSeconds, num: 5 },
    { id: Constant.TurnedSeconds, num: 5 },
    { id: Constant.Speed, other: [[600, 1100]] },
    { id: Constant.Flow, other: [[270, 100, 55]] },
    {
      id: Constant.Specials,
      other: [
        [PieceKind.Double, 21, 27],
        [PieceKind.Turn, 14, 20],
        [PieceKind.Double, 8, 13],
        [PieceKind.Turn, 5, 10],
      ],
    },
    { id: Constant.Catcher, num: 2_040_801 },
  ],
  shuoming_603: [
    {
      id: 3701,
      neirong: [
        '[b]斗法[/b]',
        '1. 左右滑动，让饕餮接住落下的灵气，每局30秒。',
        '2. 接住灵焰[color=#0b6000]加分[/color]，接住雷珠[color=#b3261e]扣分[/color]；金丹令得分与扣分翻倍，桃瓣将扣分化为加分。',
        '3. 今日积分达到要求后可开启宝箱，每日早上8点重置。',
        '4. 积分同时计入斗法战令。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
