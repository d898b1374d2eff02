/*
 * Declares and fills the tables of the blessing: the rewards to draw, the recharge targets, and
 * the constants, messages and rules that go with them. BLESSINGS and TARGETS are written once, and
 * eachPeriod() turns them into rows for the periods. The order of BLESSINGS matters, because the
 * position decides which reward is the grand one.
 */
import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { Constant } from '../constants';
import { FEED, FINE_FEED, PEACH, SCALE, TOKEN } from '../items';
import { PERIODS } from '../periods';

declare module '@/tables/Tables' {
  interface Tables {
    bmygcf_264: bmygcf_264;
    bmtg_264: bmtg_264;
  }

  /** What the blessing can bring. */
  interface bmygcf_264 {
    readonly ID: number;
    readonly qs: number;
    /** 1 for the grand reward. */
    readonly dj: number;
    readonly reward: GoodsList;
  }

  /** What the blessing for purchases brings. */
  interface bmtg_264 {
    readonly ID: number;
    readonly qs: number;
    /** The amount that it takes. */
    readonly dj: number;
    readonly reward: GoodsList;
  }
}

/** The last one is the grand one. */
const BLESSINGS: GoodsList = [
  [JADE, 0, 100],
  [1, FEED, 50],
  [1, PEACH, 10],
  [1, SCALE, 60],
  [1, FINE_FEED, 20],
  [1, 1145, 10],
  [1, 1102, 3],
];

/**
 * The first element is the amount and the rest are goods, so the first line becomes dj 30 with a
 * reward of three items.
 */
const TARGETS: readonly (readonly [amount: number, ...GoodsList])[] = [
  [30, [JADE, 0, 100], [1, FEED, 30], [1, PEACH, 5]],
  [98, [JADE, 0, 300], [1, FINE_FEED, 20], [1, 1124, 5]],
  [328, [JADE, 0, 600], [1, SCALE, 100], [1, 1145, 10]],
  [648, [JADE, 0, 1000], [1, 1102, 2], [STONES, 0, 500_000]],
];

/**
 * Places count from 1 here, so the seventh of seven blessings gets dj 1 and the others 0. The six
 * before it have to match NORMAL_BLESSINGS, which decides when the grand draw opens.
 */
export default {
  bmygcf_264: eachPeriod(PERIODS, BLESSINGS, (reward, { id: ID, qs }, place) => ({
    ID,
    qs,
    dj: Number(place === BLESSINGS.length),
    reward: [reward],
  })),
  bmtg_264: eachPeriod(PERIODS, TARGETS, ([dj, ...reward], { id: ID, qs }) => ({ ID, qs, dj, reward })),
  xtcs_206: [
    // What has to be recharged for the first six blessings.
    { id: Constant.ChargeToDraw, num: 6 },
    { id: Constant.BlessingToken, num: TOKEN },
  ],
  ztm_007: [
    { id: 23_851, wz: '福礼已全部取得' },
    { id: 23_852, wz: '今日累充不足，无法赐福' },
  ],
  shuoming_603: [
    {
      id: 4102,
      neirong: [
        '[b]赐福[/b]',
        '1. 每日累充满[color=#0b6000]6元[/color]可得一次赐福，也可消耗[color=#0b6000]赐福令[/color]。',
        '2. 每次赐福从六份福礼中随机获得一份尚未取得的，当日需累充满6元。',
        '3. 六份福礼集齐后，再赐福一次即得大奖。',
        '4. 活动最后24小时开启[color=#0b6000]天官赐福[/color]，当日累充达标可领取额外奖励。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
