import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    czph_237: czph_237;
  }

  /** What the places of the ranking of payments bring. */
  interface czph_237 {
    readonly id: number;
    /** The first and the last of the server's days on which it counts. */
    readonly kfts: readonly [number, number];
    /** The first and the last place. */
    readonly pmqj: readonly [number, number];
    /** The least that has to be paid for it, in yuan. */
    readonly sbje: number;
    readonly reward: GoodsList;
  }
}

const { ChongZhiPaiHang } = UIConstEnum;
const RULES = 2201;

/** In the first week places cost less than later. */
const PERIODS = [
  { kfts: [1, 7], factor: 1 },
  { kfts: [8, 9999], factor: 2 },
] as const;

const PLACES: readonly (readonly [last: number, least: number, ...rewards: GoodsList])[] = [
  [1, 1000, [1, 1301, 30], [JADE, 0, 2_000], [1, 1102, 10]],
  [2, 648, [1, 1301, 20], [JADE, 0, 1_500], [1, 1102, 6]],
  [3, 328, [1, 1301, 15], [JADE, 0, 1_000], [1, 1102, 4]],
  [10, 128, [1, 1301, 8], [JADE, 0, 500], [1, 1102, 2]],
  [20, 68, [1, 1301, 4], [JADE, 0, 300], [STONES, 0, 300_000]],
  [50, 30, [1, 1301, 2], [JADE, 0, 100], [STONES, 0, 100_000]],
];

export default {
  czph_237: PERIODS.flatMap(({ kfts, factor }, period) =>
    PLACES.map(([last, least, ...reward], index) => ({
      id: period * 100 + index + 1,
      kfts,
      pmqj: [(PLACES[index - 1]?.[0] ?? 0) + 1, last] as const,
      sbje: least * factor,
      reward,
    })),
  ),
  huodong_209: [
    {
      id: ChongZhiPaiHang,
      type: ChongZhiPaiHang,
      main_icon: ChongZhiPaiHang,
      main_icon2: '',
      duli: 0,
      name: '充值排行',
      icon: 'recharge-ranking',
      paixu: 1,
    },
  ],
  shuoming_603: [
    {
      id: RULES,
      neirong: [
        '[b]充值排行[/b]',
        '1. 当日累计充值达到名次所需金额即可上榜，金额越高名次越靠前。',
        '2. 榜单每日[color=#0b6000]8:00[/color]结算并重置，奖励通过邮件发放。',
        '3. 隐藏身份后，他人只能看到“神秘人”。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
