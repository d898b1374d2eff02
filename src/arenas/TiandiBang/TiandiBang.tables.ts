import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    T_104: T_104;
    T_105: T_104;
    T_106: T_106;
    T_107: T_107;
  }

  /** What the places of a season bring at its end; those of a day stand in `T_105`. */
  interface T_104 {
    readonly id: number;
    /** The first and the last place of the range. */
    readonly zxpm: number;
    readonly zgpm: number;
    readonly reward: GoodsList;
  }

  /** What so many fights bring. */
  interface T_106 {
    readonly id: number;
    readonly tzcs: number;
    readonly reward: GoodsList;
  }

  /** What each tier brings, which so high a score reaches. */
  interface T_107 {
    readonly id: number;
    readonly dw: string;
    readonly dcjf: string;
    readonly icon: string;
    readonly reward: GoodsList;
  }
}

const MERIT = AttrNameConst.zhan_gong;
const TICKET = 1181;

/** The first place of each range; the last one has no end. */
const RANGES = [1, 2, 3, 4, 11, 21, 51];
const LAST_PLACE = 9_999;

const ranges = (share: number) =>
  RANGES.map((first, index) => ({
    id: index + 1,
    zxpm: first,
    zgpm: (RANGES[index + 1] ?? LAST_PLACE + 1) - 1,
    reward: [
      [JADE, 0, share * (160 - 20 * index)],
      [MERIT, 0, share * (80 - 10 * index)],
      [STONES, 0, share * (24_000 - 3_000 * index)],
    ] as const,
  }));

/** By the number of fights. */
const MILESTONES: readonly (readonly [fights: number, ...reward: GoodsList[number]])[] = [
  [5, JADE, 0, 50],
  [10, ITEM, 1118, 5],
  [15, ITEM, 1120, 10],
  [20, ITEM, 1124, 30],
  [25, ITEM, 1102, 1],
];

/** The scores of the tiers, whose medals are the fourth and those after it. */
const TIERS = [1_050, 1_200, 1_500, 2_000, 2_600];
const FIRST_MEDAL = 4;

export default {
  T_104: ranges(7),
  T_105: ranges(1),
  T_106: MILESTONES.map(([tzcs, ...reward], index) => ({ id: index + 1, tzcs, reward: [reward] })),
  T_107: TIERS.map((score, index) => ({
    id: index + 1,
    dw: String(index + 1),
    dcjf: String(score),
    icon: `tier${index + FIRST_MEDAL}`,
    reward: [
      [JADE, 0, 60 * (index + 1)],
      [MERIT, 0, 40 * (index + 1)],
      [ITEM, TICKET, index + 1],
    ],
  })),
  daoju_201: [
    {
      id: TICKET,
      name: '挑战令',
      icon: TICKET,
      quality: 4,
      leixing: item_type.cost,
      leixing2: 0,
      miaoshu: '持此令者，可在万妖斗法中多斗一场。',
    },
  ],
  xtcs_206: [
    { id: Constant.Cooldown, num: 5 },
    { id: Constant.TicketPrice, num: 20 },
    { id: Constant.Ticket, num: TICKET },
    { id: Constant.TicketsADay, num: 5 },
    { id: Constant.FightsToSkip, num: 10 },
  ],
  ztm_007: [{ id: 20_203, wz: '对手已更换' }],
  shuoming_603: [
    {
      id: 1401,
      neirong: [
        '[b]万妖斗法[/b]',
        '1. 每日可免费挑战数次，之后每场消耗一枚挑战令。',
        '2. 获胜可赢得积分，对手则失去积分；落败不扣分。',
        '3. 累计挑战次数与积分段位均可领取[color=#0b6000]奖励[/color]。',
        '4. 赛季结束时按排名发放奖励，积分随之重置。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
