/*
 * Provides the table rows of the tournament: prizes by place for zones and for players, texts, the
 * rules and constants. The module declaration adds the two prize tables to the shared Tables type,
 * and prizes computes their rows from bands of places.
 */
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    wjbzqf_256: wjbz_256;
    wjbzgr_256: wjbz_256;
  }

  /** What places bring, those of zones and those of players. */
  interface wjbz_256 {
    readonly id: number;
    readonly pm: readonly (readonly [first: number, last: number])[];
    /** The prizes stand in one of both. */
    readonly reward1?: GoodsList;
    readonly reward_c?: GoodsList;
  }
}

const [CARD, SEED] = [1102, 1118];
const ZONES = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 8],
] as const;
/**
 * The bands follow a knock-out of 32: who loses in the first round shares places 17 to 32, the
 * next losers 9 to 16, and so on up to the champion.
 */
const PLAYERS = [
  [1, 1],
  [2, 2],
  [3, 4],
  [5, 8],
  [9, 16],
  [17, 32],
] as const;

/**
 * The share falls evenly from band to band. For the four zone bands and a best of 400 that gives
 * 400, 300, 200 and 100 JADE, a hundred times as many STONES, and 8, 6, 4 and 2 of SEED. CARD goes
 * to the first three bands as 3, 2 and 1.
 */
const prizes = (bands: readonly (readonly [number, number])[], best: number) =>
  bands.map((band, index) => {
    const share = (bands.length - index) / bands.length;
    const reward: GoodsList = [
      [JADE, 0, Math.round(best * share)],
      [STONES, 0, Math.round(100 * best * share)],
      [ITEM, SEED, 2 * (bands.length - index)],
      ...(index < 3 ? [[ITEM, CARD, 3 - index] as const] : []),
    ];
    return { id: index + 1, pm: [band], reward };
  });

/**
 * Both tables come from the same function, but zones keep their prizes in reward_c and players in
 * reward1, hence the renaming.
 */
export default {
  wjbzqf_256: prizes(ZONES, 400).map(({ reward, ...row }) => ({ ...row, reward_c: reward })),
  wjbzgr_256: prizes(PLAYERS, 1200).map(({ reward, ...row }) => ({ ...row, reward1: reward })),
  ztm_007: [
    { id: 10_383, wz: '竞猜已截止' },
    { id: 10_384, wz: '已竞猜' },
  ],
  shuoming_603: [
    {
      id: 3201,
      neirong: [
        '[b]万界霸主[/b]',
        '1. 每周五晚21点，八个战区的强者分四组争夺霸主之位，事先布阵者方可参赛。',
        '2. 每场三局两胜，小组冠军晋级决赛。',
        '3. 开赛前可竞猜两次获胜战区和一次个人霸主，猜中的奖励通过邮件发放。',
        '4. 决赛结束后，可膜拜新的霸主一次。',
      ].join('\n'),
    },
  ],
  xtcs_206: [
    { id: Constant.Prize, other: [[JADE, 0, 300]] },
    // When each round ends, in minutes after 21:00.
    ...[10, 20, 30, 40, 50].map((end, index) => ({ id: 212_408 + index, other: [[0, end]] })),
    // Who stands in the hall before there is a champion.
    { id: 212_413, num: 8_010_204 },
  ],
} satisfies TableRows;
