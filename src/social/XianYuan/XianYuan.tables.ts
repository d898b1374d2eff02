/*
 * Supplies the table rows for bonds between two players: tasks, achievements, levels, rings,
 * wishes and gifts. The row types are merged into the shared Tables interface, and short tuples
 * above the export hold what differs from row to row. The export turns each tuple into a row and
 * takes its id from its position, so the order of these lists is data. It also adds rows to
 * general tables, such as those of items, tabs, screens and parameters.
 */
import { item_type } from '@/core/enums/ComConst';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { KNOT, RINGS } from './items';

declare module '@/tables/Tables' {
  interface Tables {
    xyrw_270: xyrw_270;
    xycj_270: xycj_270;
    xydj_270: xydj_270;
    xyyjxz_270: xyyjxz_270;
    xyxxs_270: xyxxs_270;
    xxsjc_270: xxsjc_270;
  }

  // Daily tasks and achievements share this shape and one range of ids, because a claim names
  // nothing but the id.
  interface BondTask {
    readonly id: number;
    readonly reward: GoodsList;
    /** The screen where it is done; 0 for none. */
    readonly tzjm: number;
    readonly type: TaskKind;
  }

  /** What both partners do every day. */
  interface xyrw_270 extends BondTask {
    readonly rwms: string;
    /** Its first entry is what has to be reached. */
    readonly rwcs: readonly number[];
  }

  /** What both have done in all. */
  interface xycj_270 extends BondTask {
    readonly cjms: string;
    /** Its last entry is what has to be reached. */
    readonly cs: readonly number[];
    /** The step before it, 0 for none. */
    readonly qz: number;
  }

  /** Levels of bonds. */
  interface xydj_270 {
    readonly id: number;
    /** The experience that fills the level. */
    readonly xyjy: number;
    readonly attr: readonly (readonly [id: number, value: number])[];
  }

  /** Rings, by their numbers from 1 on. */
  interface xyyjxz_270 {
    /**
     * The key under which the zone finds the row when a ring is bought, claimed or given back.
     */
    readonly id: number;
    /**
     * The number that is compared with the rings held in a bond. It equals the id in these rows,
     * and the two have to stay equal because ring numbers are used for both.
     */
    readonly bh: number;
    readonly ms: string;
    readonly reward: GoodsList;
    /** Its first entry is the ring itself. */
    readonly cost: GoodsList;
  }

  /** What one wish costs, and ten. */
  interface xyxxs_270 {
    readonly id: number;
    /**
     * The price of a single wish; sldj is the price of ten. Here they are 1 and 10 knots, so ten
     * at once are no cheaper.
     */
    readonly dcdj: GoodsList;
    readonly sldj: GoodsList;
  }

  /** What the wishing tree gives; the first seven hang in its crown. */
  interface xxsjc_270 {
    readonly id: number;
    readonly item: GoodsList;
  }
}

const { xianYuan_Main, xianYuan_Qiang, xianYuan_Task, xianYuan_lizeng, xianYuan_xuyuanshu } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, youli, daily_trial, Equip, bag, fuhuaYeQian } = UIConstEnum;

/**
 * The goods come last as a rest element, so a task can have several rewards without another pair
 * of brackets.
 */
type Task = readonly [text: string, TaskKind, goal: number, screen: UIConstEnum, ...GoodsList];

/**
 * The position gives the id, from 1 on: the task of opening two items is number 6. Inserting a row
 * in the middle would shift the ids after it, so that progress kept under an id would belong to
 * another task.
 */
const TASKS: readonly Task[] = [
  ['各自挑战主线妖兽2次', TaskKind.Battle, 2, MainLineChallenge, [1, KNOT, 2]],
  ['各自领取挂机收益1次', TaskKind.ClaimIdle, 1, MainLineGuaji, [STONES, 0, 10_000]],
  ['各自派遣异兽2次', TaskKind.SendPets, 2, youli, [1, KNOT, 1]],
  ['各自扫荡试炼2次', TaskKind.SweepTrial, 2, daily_trial, [JADE, 0, 50]],
  ['各自强化装备3次', TaskKind.StrengthenEquipment, 3, Equip, [1, 1118, 2]],
  ['各自打开灵物2件', TaskKind.UseItem, 2, bag, [1, 1120, 2]],
];

/**
 * The text is a function because each step of a chain puts its own goal into it.
 */
type Chain = readonly [text: (goal: number) => string, TaskKind, screen: UIConstEnum, ...goals: number[]];

const CHAINS: readonly Chain[] = [
  [(goal) => `各自累计挑战${goal}次`, TaskKind.Battle, MainLineChallenge, 5, 20, 50, 100],
  [(goal) => `各自累计派遣${goal}次`, TaskKind.SendPets, youli, 5, 20, 50, 100],
  [(goal) => `各自累计孵化${goal}次`, TaskKind.Hatch, fuhuaYeQian, 10, 50, 100, 300],
];
/**
 * Each chain starts 100 further on: 101, 201 and 301. That keeps achievements apart from the daily
 * ids 1 to 6 as long as a chain has no more than 100 steps.
 */
const FIRST_ACHIEVEMENT = 101;

/**
 * Paired by index with RINGS, so both lists need the same order and length. Index 0 becomes ring
 * number 1.
 */
const RING_TEXTS = [
  { name: '素银缘戒', motto: '月下初逢', miaoshu: '素银打成，朴素却戴得长久。' },
  { name: '碧玉缘戒', motto: '山水同游', miaoshu: '碧玉为心，见它如见故人。' },
  { name: '凤翎缘戒', motto: '岁岁长相守', miaoshu: '凤翎化金，一诺便是千年。' },
];

/**
 * Level 1 takes 60 experience and level 30 takes 60 + 20 * 29 = 640. Level 30 has no row after it,
 * which is how the zone recognises the last level.
 */
const LEVELS = 30;

/**
 * Order matters here: the first seven entries are those shown in the crown, and the position gives
 * the id.
 */
const PRIZES: GoodsList = [
  [1, 1301, 1],
  [1, 1124, 2],
  [1, 1122, 1],
  [1, 1118, 3],
  [1, 1119, 10],
  [1, 1121, 5],
  [JADE, 0, 100],
  [1, 1123, 2],
  [STONES, 0, 20_000],
];

export default {
  daoju_201: [
    {
      id: KNOT,
      name: '同心结',
      icon: KNOT,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '系在许愿树上，愿望便有了着落。',
      tiaozhuan: xianYuan_xuyuanshu,
      get: [xianYuan_Task],
    },
    ...RING_TEXTS.map(({ name, miaoshu }, index) => ({
      id: RINGS[index],
      name,
      icon: RINGS[index],
      quality: 3 + index,
      leixing: item_type.cost,
      miaoshu,
    })),
  ],
  xyrw_270: TASKS.map(([rwms, type, goal, tzjm, ...reward], index) => {
    // The goal is wrapped in an array because rwcs is a list. The first task becomes id 1 with
    // rwcs [2] and a reward of two knots.
    return { id: index + 1, rwms, reward, rwcs: [goal], tzjm, type };
  }),
  xycj_270: CHAINS.flatMap(([text, type, tzjm, ...goals], chain) =>
    goals.map((goal, step) => {
      // For chain 1 and step 2 this is 101 + 100 + 2 = 203, with a goal of 50 and a reward of
      // three knots.
      const id = FIRST_ACHIEVEMENT + 100 * chain + step;
      const reward: GoodsList = [[1, KNOT, step + 1]];
      // The first step has index 0, so qz becomes 0 and nothing has to come before it. Step 203
      // gets 202.
      return { id, cjms: text(goal), reward, cs: [goal], qz: step && id - 1, tzjm, type };
    }),
  ),
  xydj_270: Array.from({ length: LEVELS }, (_, index) => ({
    id: index + 1,
    xyjy: 60 + 20 * index,
    attr: [
      [101, 800 * (index + 1)],
      [102, 120 * (index + 1)],
      [103, 40 * (index + 1)],
      [104, 40 * (index + 1)],
    ] as const,
  })),
  xyyjxz_270: RING_TEXTS.map(({ name, motto }, index) => ({
    id: index + 1,
    bh: index + 1,
    ms: `${name}：${motto}`,
    reward: [
      [JADE, 0, 100 * (index + 1) ** 2],
      [1, 1118, 2 + 3 * index],
      [1, KNOT, 1 + index],
    ] as const,
    cost: [[1, RINGS[index] ?? 0, 1] as const],
  })),
  xyxxs_270: [{ id: 1, dcdj: [[1, KNOT, 1]], sldj: [[1, KNOT, 10]] }],
  xxsjc_270: PRIZES.map((prize, index) => ({ id: index + 1, item: [prize] })),
  xbq_117: [
    { id: xianYuan_xuyuanshu, name: '许愿树' },
    { id: xianYuan_lizeng, name: '礼赠' },
    { id: xianYuan_Task, name: '任务' },
  ],
  xitong_204: [
    { ID: xianYuan_Main, name: '仙缘', ios: 1 },
    { ID: xianYuan_Qiang, name: '仙缘墙', ios: 1 },
    { ID: xianYuan_Task, name: '仙缘任务', ios: 1 },
    { ID: xianYuan_lizeng, name: '仙缘礼赠', ios: 1 },
    { ID: xianYuan_xuyuanshu, name: '许愿树', ios: 1 },
  ],
  xtcs_206: [
    // What the gift costs, what it brings the giver, and what the partner gets.
    { id: Constant.GiftPrice, other: [[JADE, 0, 288]] },
    {
      id: Constant.Thanks,
      other: [
        [1, KNOT, 2],
        [1, 1118, 3],
        [STONES, 0, 20_000],
      ],
    },
    {
      id: Constant.Gift,
      other: [
        [1, KNOT, 1],
        [1, 1120, 5],
        [JADE, 0, 66],
      ],
    },
    // Seconds between two reminders.
    { id: Constant.SecondsBetweenReminders, num: 60 },
    // The VIP levels that a partner can be asked for.
    { id: 215008, other: [[0, 1, 3, 5]] },
  ],
  ztm_007: [
    { id: 31941, wz: '你已经结缘' },
    { id: 31945, wz: '对方已与他人结缘' },
    { id: 31946, wz: '对方要求更高的至尊等级' },
    { id: 31961, wz: '结缘后开启' },
  ],
  shuoming_603: [
    {
      id: 4001,
      neirong: [
        '[b]礼赠[/b]',
        '1. 花费仙玉为对方购买礼赠，自己立即获得一份奖励，对方也有一份可领。',
        '2. 礼赠有时限，请在倒计时结束前领取。',
        '3. 可以提醒对方，一分钟一次。',
      ].join('\n'),
    },
    {
      id: 4002,
      neirong: [
        '[b]许愿树[/b]',
        '1. 每次许愿消耗一枚同心结，随机获得一份奖励。',
        '2. 保底为距离必得树顶大奖的许愿次数，获得大奖后重新计算。',
      ].join('\n'),
    },
    {
      id: 4003,
      neirong: [
        '[b]仙缘任务[/b]',
        '1. 双方都完成任务后，各自都能领取奖励，并增加仙缘经验。',
        '2. 任务每天早上8点重置，成就长期有效。',
        '3. 仙缘等级越高，属性加成越多。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
