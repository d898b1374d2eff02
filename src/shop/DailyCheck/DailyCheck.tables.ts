/*
 * Declares the two sign-in tables and fills them, along with the entries that place the view in
 * the welfare hall. Each round repeats the same days and streak rewards; only the ids and the
 * round number differ.
 */
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    mrqd_114: mrqd_114;
    mrqdjl_114: mrqdjl_114;
  }

  /** The days of each round. */
  interface mrqd_114 {
    readonly id: number;
    /** The round, and the day within it. */
    readonly gk: number;
    readonly ts: number;
    readonly reward: GoodsList;
  }

  /** Rewards for days in a row, three in each round. */
  interface mrqdjl_114 {
    readonly id: number;
    readonly lc: number;
    /**
     * The days in a row that it takes.
     */
    readonly ljts: number;
    readonly reward: GoodsList;
  }
}

const { welfare_hall, daily_check } = UIConstEnum;

const ROUNDS = [1, 2];

const DAYS: GoodsList = [
  [4, 0, 50],
  [1, 1123, 6],
  [1, 3100040, 5],
  [5, 0, 20_000],
  [1, 1001, 10],
  [4, 0, 80],
  [1, 1124, 2],
  [1, 1115, 1],
  [5, 0, 30_000],
  [1, 1102, 1],
  [4, 0, 100],
  [1, 1003, 20],
  [1, 272_234, 3],
  [1, 1122, 1],
  [5, 0, 40_000],
  [1, 1125, 8],
  [4, 0, 120],
  [1, 1120, 2],
  [1, 1121, 5],
  [1, 1118, 1],
];

/**
 * Ascending by days, because streakProgress takes the first reward beyond the streak as the next
 * one.
 */
const STREAKS: readonly [days: number, reward: GoodsList][] = [
  [3, [[1, 1004, 2]]],
  [7, [[1, 1102, 1]]],
  [15, [[1, 110_906, 1]]],
];

/**
 * The third day of round 2 gets 2 * 100 + 2 + 1 = 203. Ids stay distinct as long as a round has no
 * more than 100 days.
 */
export default {
  mrqd_114: ROUNDS.flatMap((gk) =>
    DAYS.map((goods, index) => ({ id: gk * 100 + index + 1, gk, ts: index + 1, reward: [goods] })),
  ),
  mrqdjl_114: ROUNDS.flatMap((lc) =>
    STREAKS.map(([ljts, reward], index) => ({ id: lc * 100 + index + 1, lc, ljts, reward })),
  ),
  xitong_204: [
    { ID: daily_check, name: '每日签到', icon: 'sign', paixu: 1, ios: 1 },
    { ID: welfare_hall, main_icon: [daily_check] },
  ],
  h_124: [{ id: daily_check, bjt: 'signBg', lhid: 404360 }],
} satisfies TableRows;
