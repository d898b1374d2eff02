/*
 * Holds the race's table rows: prizes for each place and period, the boost's settings and the
 * rules text. It also adds bpkk_264 to the shared Tables type, so that its rows are typed wherever
 * the table is looked up by name.
 */
import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { Constant } from '../constants';
import { FEED, FINE_FEED, PEACH, SCALE } from '../items';
import { PERIODS } from '../periods';

declare module '@/tables/Tables' {
  interface Tables {
    bpkk_264: bpkk_264;
  }

  /** What the places in a race bring. */
  interface bpkk_264 {
    readonly id: number;
    readonly qs: number;
    readonly pm: number;
    readonly reward: GoodsList;
  }
}

/**
 * Ordered by place, first to third. The last figure of an entry is the amount, so the winner gets
 * 20 SCALE.
 */
const PLACES: readonly GoodsList[] = [
  [
    [1, FINE_FEED, 5],
    [1, SCALE, 20],
    [JADE, 0, 60],
  ],
  [
    [1, FEED, 20],
    [1, SCALE, 12],
    [JADE, 0, 40],
  ],
  [
    [1, FEED, 12],
    [1, SCALE, 8],
  ],
];

/**
 * The rules text promises three races a day, the number race.zone.ts counts with, so the two must
 * change together. A boost adds its 1.5 to the speed: 2.50 becomes 4.00 for 3 seconds.
 */
export default {
  bpkk_264: eachPeriod(PERIODS, PLACES, (reward, ids, pm) => ({ ...ids, pm, reward })),
  xtcs_206: [
    // A boost: how much faster, and for how many seconds.
    { id: 214_807, other: [[1.5, 3]] },
    // So many seconds lie between two of them.
    { id: 214_808, num: 8 },
    { id: Constant.BoostCost, other: [[1, PEACH, 1]] },
  ],
  shuoming_603: [
    {
      id: 4103,
      neirong: [
        '[b]竞渡[/b]',
        '1. 你的鲲将与另外两位道友的鲲一同竞渡，每日可参加三次。',
        '2. 成长值越高，游得越快。',
        '3. 途中可用[color=#0b6000]逐浪桃[/color]短暂加速，加速后需稍作歇息。',
        '4. 按抵达终点的名次发放奖励，中途退出没有奖励。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
