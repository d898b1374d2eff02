/*
 * Defines the goals of both recharge offers and their entries in the shared tables. The short
 * lists of amounts and days are turned into full rows, whose ids come from the position in the
 * list. The zone grants by these rows and the client shows them, so one edit changes both sides.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/**
 * Interfaces of the same name merge, so this adds two tables to those declared elsewhere.
 */
declare module '@/tables/Tables' {
  interface Tables {
    L_118: L_118;
    jthl_235: jthl_235;
  }

  /** Rewards for the amount that is recharged. */
  interface L_118 {
    /**
     * The client sends this id to claim, and the zone reports it back among the claimed ones.
     */
    readonly ID: number;
    /** In yuan. */
    readonly price: number;
    readonly jlnr: GoodsList;
    /** The first and the last open day on which it is offered. */
    readonly kqts: readonly [number, number];
  }

  /** Rewards for days with a recharge. */
  interface jthl_235 {
    readonly id: number;
    /**
     * How many days with a recharge the round must have before this is granted.
     */
    readonly lcts: number;
    readonly reward: GoodsList;
    /** The round. */
    readonly lc: number;
  }
}

const { LeiJiChongZhi, jitianhaoli, welfare_hall } = UIConstEnum;

/** The offer ends on the morning of the last day. */
const FIRST_MONTH = [1, 31] as const;

/**
 * A row's ID is its place here plus one, so 68 has ID 2. Add new amounts at the end: one put in
 * between shifts the later IDs, and claims already made would point to other rewards.
 */
const AMOUNTS: readonly (readonly [price: number, ...rewards: GoodsList])[] = [
  [30, [JADE, 0, 100], [1, 1001, 20], [STONES, 0, 50_000]],
  [68, [1, 1301, 3], [1, 1201, 50], [1, 1121, 5]],
  [128, [1, 1301, 5], [1, 1202, 50], [1, 1102, 1]],
  [328, [JADE, 0, 500], [1, 1122, 3], [1, 1145, 10]],
  [648, [1, 1301, 20], [1, 1202, 100], [1, 1102, 3]],
  [1000, [JADE, 0, 1_000], [1, 1301, 30], [STONES, 0, 1_000_000]],
  [2000, [JADE, 0, 2_000], [1, 1301, 60], [1, 1102, 10]],
];

/**
 * The last entry is the length that JitianHaoLiView shows as ROUND. Order matters as it does for
 * the amounts.
 */
const DAYS: readonly (readonly [days: number, ...rewards: GoodsList])[] = [
  [1, [JADE, 0, 60], [1, 1123, 6]],
  [3, [1, 1301, 2], [1, 1001, 20]],
  [5, [1, 1201, 60], [1, 1121, 8]],
  [7, [1, 1301, 5], [JADE, 0, 200]],
  [10, [1, 1202, 80], [1, 1102, 2]],
  [15, [1, 1301, 15], [JADE, 0, 500]],
];
/**
 * Both rounds take the same days and rewards and differ only in their ids.
 */
const ROUNDS = [1, 2];

/**
 * The second entry of round 2 gets 2 * 100 + 1 + 1 = 202. The hundreds keep the rounds apart as
 * long as a round has fewer than 100 entries.
 */
export default {
  L_118: AMOUNTS.map(([price, ...jlnr], index) => ({ ID: index + 1, price, jlnr, kqts: FIRST_MONTH })),
  jthl_235: ROUNDS.flatMap((lc) =>
    DAYS.map(([lcts, ...reward], index) => ({ id: lc * 100 + index + 1, lcts, reward, lc })),
  ),
  xitong_204: [
    { ID: LeiJiChongZhi, name: '累计充值', icon: 'recharge-total', paixu: 2, ios: 1 },
    { ID: jitianhaoli, name: '积天豪礼', icon: 'recharge-days', paixu: 3, ios: 1 },
    { ID: welfare_hall, main_icon: [LeiJiChongZhi, jitianhaoli] },
  ],
  h_124: [
    { id: LeiJiChongZhi, bjt: 'shopBg', lhid: kindCalled('chenghuang') },
    { id: jitianhaoli, bjt: 'signBg', lhid: kindCalled('luanniao') },
  ],
} satisfies TableRows;
