import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    zzlv_217: zzlv_217;
    zzjs_217: zzjs_217;
    zzljjs_217: zzljjs_217;
    zzhy_217: zzhy_217;
    zzhyjl_217: zzhyjl_217;
  }

  /** Levels of a guild. */
  interface zzlv_217 {
    readonly lv: number;
    /** What it takes to the next one; 0 at the top. */
    readonly exp: number;
    /** How many members it may have. */
    readonly num: number;
    readonly reward: GoodsList;
  }

  /** Kinds of worship: 1 free, 2 paid. */
  interface zzjs_217 {
    readonly id: number;
    /** How often a day. */
    readonly cs: number;
    readonly cost: GoodsList;
    readonly reward: GoodsList;
  }

  /** Boxes that the worships of the whole guild open. */
  interface zzljjs_217 {
    readonly id: number;
    /** After how many. */
    readonly cs: number;
    readonly reward: GoodsList;
  }

  /** Tasks that make a guild active. */
  interface zzhy_217 {
    readonly id: number;
    readonly bt: string;
    readonly tips: string;
    /** The last one is the goal. */
    readonly cs: readonly number[];
    readonly reward: GoodsList;
    /** 1 a weekly, 2 a daily task. */
    readonly dl: number;
    /** The screen where it is done. */
    readonly tz: number;
  }

  /** Rewards for the activity of the whole guild. */
  interface zzhyjl_217 {
    readonly id: number;
    /** From which activity on. */
    readonly zhyz: number;
    readonly reward: GoodsList;
  }
}

const XIAN_YU = 4;
const LING_SHI = 5;
const PEACH = 1001;

/** What each level takes to the next one. */
const EXPERIENCE = [
  500, 1_500, 3_000, 5_000, 8_000, 12_000, 17_000, 22_000, 28_000, 35_000, 42_000, 50_000, 60_000, 72_000,
  86_000, 102_000, 120_000, 140_000, 165_000, 0,
];

export default {
  zzlv_217: EXPERIENCE.map((exp, index) => {
    const lv = index + 1;
    return {
      lv,
      exp,
      num: 20 + Math.round((5 * lv) / 3),
      reward: [
        [XIAN_YU, 0, 50 * lv],
        [LING_SHI, 0, 10_000 * lv],
        [1, PEACH, 2 * lv],
      ],
    };
  }),
  zzjs_217: [],
  zzljjs_217: [],
  zzhy_217: [],
  zzhyjl_217: [],
} satisfies TableRows;
