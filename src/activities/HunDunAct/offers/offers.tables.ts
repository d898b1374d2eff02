import { TaskKind } from '@/player/Task/TaskKind';
import { eachPeriod } from '@/tables/eachPeriod';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CHAOS_PETS, PERIODS, POOLS } from '../chaosPets';
import { Constant } from '../constants';
import { FLAME, POINTS } from '../items';

declare module '@/tables/Tables' {
  interface Tables {
    hdzlrw_258: hdzlrw_258;
    hdzl_258: hdzl_258;
    hdzhlb_258: hdzhlb_258;
    hdzg_258: hdzg_258;
  }

  interface hdzlrw_258 {
    readonly ID: number;
    readonly qs: number;
    /** The tab where it stands: 1 for the day, 2 for the whole period. */
    readonly xslx: number;
    readonly mz: string;
    /** Its last entry is what has to be reached. */
    readonly rwcs: readonly number[];
    readonly reward: GoodsList;
    /** The screen where it is done; 0 for none. */
    readonly go: number;
    readonly kind: TaskKind;
  }

  /** The pass: from so many points on, what both tracks bring. */
  interface hdzl_258 {
    readonly ID: number;
    readonly qs: number;
    readonly jf: number;
    /** Its first entry is shown. */
    readonly reward: GoodsList;
    readonly reward2: GoodsList;
  }

  interface hdzhlb_258 {
    readonly ID: number;
    readonly qs: number;
    readonly name: string;
    /** 1 for a limit a day, else for the whole period. */
    readonly type: number;
    readonly time: number;
    readonly reward: GoodsList;
    readonly reduce: GoodsList;
    /** The product that is paid with money, or 0. */
    readonly charge: number;
  }

  /** The offer whose steps open one after another. */
  interface hdzg_258 {
    readonly ID: number;
    readonly qs: number;
    /** The portrait and its frame. */
    readonly head: string;
    readonly txk: string;
    /** The chaos stage that the step stands for. */
    readonly jsxs: number;
    readonly reward: GoodsList;
    readonly cz: number;
    /** The pet that the pictorial shows. */
    readonly yszs: number;
  }
}

const { MainLineChallenge, MainLineGuaji, fuhuaYeQian, Equip, daily_trial } = UIConstEnum;
const [DAILY, OF_THE_PERIOD] = [1, 2];
const FREE = 0;
/** The products of a period begin here. */
const productsOf = (qs: number) => 258_000 + 100 * qs;
const productOf = (qs: number, number: number) => productsOf(qs) + number;
const stepProductOf = (qs: number, number: number) => productsOf(qs) + 50 + number;

type Task = readonly [
  tab: number,
  text: string,
  TaskKind,
  goal: number,
  screen: number,
  points: number,
  flames: number,
];

const TASKS: readonly Task[] = [
  [DAILY, '登录游戏', TaskKind.Login, 1, 0, 40, 1],
  [DAILY, '挑战主线妖兽', TaskKind.Battle, 3, MainLineChallenge, 40, 1],
  [DAILY, '快速挂机', TaskKind.QuickIdle, 1, MainLineGuaji, 40, 1],
  [DAILY, '孵化异兽', TaskKind.Hatch, 2, fuhuaYeQian, 40, 2],
  [OF_THE_PERIOD, '累计登录', TaskKind.Login, 5, 0, 200, 5],
  [OF_THE_PERIOD, '累计孵化异兽', TaskKind.Hatch, 30, fuhuaYeQian, 300, 10],
  [OF_THE_PERIOD, '累计扫荡试炼', TaskKind.SweepTrial, 10, daily_trial, 200, 5],
  [OF_THE_PERIOD, '累计强化装备', TaskKind.StrengthenEquipment, 50, Equip, 200, 5],
];

const STEPS = fromTo(1, 12);

interface Gift {
  readonly name: string;
  readonly type: number;
  readonly limit: number;
  readonly price?: number;
  readonly cost?: GoodsList;
  readonly reward: GoodsList;
}

const GIFTS: readonly Gift[] = [
  {
    name: '每日灵焰',
    type: DAILY,
    limit: 1,
    reward: [
      [1, FLAME, 1],
      [STONES, 0, 20_000],
    ],
  },
  {
    name: '灵焰匣',
    type: DAILY,
    limit: 3,
    cost: [[JADE, 0, 200]],
    reward: [
      [1, FLAME, 2],
      [1, 1145, 2],
    ],
  },
  {
    name: '混元礼包',
    type: OF_THE_PERIOD,
    limit: 5,
    price: 30,
    reward: [
      [1, FLAME, 10],
      [JADE, 0, 300],
    ],
  },
  {
    name: '鸿蒙礼包',
    type: OF_THE_PERIOD,
    limit: 3,
    price: 98,
    reward: [
      [1, FLAME, 35],
      [JADE, 0, 980],
      [1, 1124, 10],
    ],
  },
  {
    name: '太初礼包',
    type: OF_THE_PERIOD,
    limit: 2,
    price: 328,
    reward: [
      [1, FLAME, 120],
      [JADE, 0, 3280],
      [1, 1102, 5],
    ],
  },
];

/** The frame, the stage that the step stands for, its price, its flames and its jade. */
const OFFER = [
  ['chaos-moon', 1, 30, 10, 300],
  ['chaos-thunder', 3, 68, 25, 680],
  ['chaos-dragon', 5, 128, 50, 1280],
] as const;

export default {
  hdzlrw_258: eachPeriod(PERIODS, TASKS, ([xslx, mz, kind, goal, go, points, flames], { id: ID, qs }) => ({
    ID,
    qs,
    xslx,
    mz,
    kind,
    rwcs: [goal],
    go,
    reward: [
      [POINTS, 0, points],
      [1, FLAME, flames],
    ],
  })),
  hdzl_258: eachPeriod(PERIODS, STEPS, (step, { id: ID, qs }) => ({
    ID,
    qs,
    jf: 150 * step,
    reward: [step % 3 ? [JADE, 0, 30 + 10 * step] : [1, FLAME, 1]],
    reward2: [
      [1, FLAME, 1 + Math.ceil(step / 4)],
      [1, 1124, 2 + Math.ceil(step / 3)],
      [JADE, 0, 60 + 20 * step],
    ],
  })),
  hdzhlb_258: eachPeriod(PERIODS, GIFTS, ({ limit, price, cost = [], ...gift }, { id: ID, qs }, number) => ({
    ID,
    qs,
    ...gift,
    time: limit,
    reduce: cost,
    charge: price ? productOf(qs, number) : FREE,
  })),
  hdzg_258: eachPeriod(PERIODS, OFFER, ([txk, jsxs, , flames, jade], { id: ID, qs }, number) => {
    const pet = POOLS[qs - 1]?.[0] ?? CHAOS_PETS[0];
    return {
      ID,
      qs,
      head: `chaos-${pet.beast}`,
      txk,
      jsxs,
      cz: stepProductOf(qs, number),
      yszs: pet.id,
      reward: [
        [1, pet.core, 1],
        [1, FLAME, flames],
        [JADE, 0, jade],
      ],
    };
  }),
  zl_010: PERIODS.map((qs) => ({
    id: 10_000 + qs,
    lx: PassKind.HunDunAct,
    qs,
    cz: productsOf(qs),
    name: '混沌战令',
  })),
  chongzhi_602: PERIODS.flatMap((qs) => [
    product(productsOf(qs), 68, '混沌战令'),
    ...GIFTS.flatMap(({ price, name }, index) =>
      price ? product(productOf(qs, index + 1), price, name) : [],
    ),
    ...OFFER.map(([, stage, price], index) =>
      product(stepProductOf(qs, index + 1), price, `混沌直购${stage}阶`),
    ),
  ]),
  xtcs_206: [
    // In the last hours of the period its points are for sale.
    { id: Constant.LastHours, num: 24 },
    // What a pack of them costs.
    { id: Constant.PriceOfPoints, other: [[JADE, 0, 100]] },
  ],
  shuoming_603: [
    {
      id: 3601,
      neirong: [
        '[b]混沌战令[/b]',
        '1. 完成混沌任务可获得[color=#0b6000]混沌积分[/color]。',
        '2. 积分达到要求时可领取免费奖励；解锁战令后，还可领取付费奖励。',
        '3. 活动最后24小时，可用仙玉购买积分。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
