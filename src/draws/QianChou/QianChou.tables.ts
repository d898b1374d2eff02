/*
 * Supplies the table rows for the three draw events: tasks, purchases, constants, system entries,
 * messages and help texts. Tasks are written as short tuples and turned into rows by taskRow, with
 * the ids worked out from their position. The system ids from UIConstEnum and the product ids tie
 * the tables together, so that an event, its icon and its purchase find each other.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { PHRASE } from './phrase';

/**
 * Adds these tables to the shared Tables type, by which the rows below are checked.
 */
declare module '@/tables/Tables' {
  interface Tables {
    swqc_249: swqc_249;
    fyqc_252: fyqc_252;
    tmqc_252: tmqc_252;
  }

  /** Tasks that bring draws. */
  interface fyqc_252 {
    readonly id: number;
    /** The last one is what has to be reached. */
    readonly cs: readonly number[];
    readonly ms: string;
    /** The draws. */
    readonly ck: number;
    /** The system where it is done. */
    readonly tz: number;
    readonly type: TaskKind;
  }

  /** The same for a server's first days, where the first number has to be reached. */
  interface swqc_249 extends fyqc_252 {
    /**
     * Compared with the player's login day, not with the age of the server.
     */
    readonly day: number;
  }

  /** What can be bought in an event, by its system. */
  interface tmqc_252 {
    readonly id: number;
    readonly reward: GoodsList;
    /**
     * Id of the product in chongzhi_602.
     */
    readonly czid: number;
  }
}

const { FiveQianChou, TianMingQianChou, FuYunQianChou } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, Equip, bag, trial, fuhuaYeQian } = UIConstEnum;
/**
 * Used for both the purchase rows and the products, so that the two tables cannot drift apart.
 */
const PRODUCTS = { [TianMingQianChou]: 25201, [FuYunQianChou]: 25202 };

/**
 * Goal and draws are both plain numbers side by side; swapping them would pass the type check.
 */
type Task = readonly [text: string, TaskKind, goal: number, draws: number, screen: number];

/** On the second day and later; there are none from the sixth on. */
const TASKS_BY_DAY: readonly (readonly Task[])[] = [
  [
    ['挑战主线5次', TaskKind.Battle, 5, 100, MainLineChallenge],
    ['强化装备10次', TaskKind.StrengthenEquipment, 10, 100, Equip],
    ['领取挂机收益2次', TaskKind.ClaimIdle, 2, 100, MainLineGuaji],
  ],
  [
    ['挑战主线8次', TaskKind.Battle, 8, 100, MainLineChallenge],
    ['快速挂机2次', TaskKind.QuickIdle, 2, 100, MainLineGuaji],
    ['使用灵物5件', TaskKind.UseItem, 5, 100, bag],
  ],
  [
    ['挑战主线10次', TaskKind.Battle, 10, 100, MainLineChallenge],
    ['孵化异兽5次', TaskKind.Hatch, 5, 100, fuhuaYeQian],
    ['强化装备20次', TaskKind.StrengthenEquipment, 20, 100, Equip],
  ],
  [
    ['挑战主线15次', TaskKind.Battle, 15, 100, MainLineChallenge],
    ['扫荡试炼2次', TaskKind.SweepTrial, 2, 100, trial],
    ['孵化异兽10次', TaskKind.Hatch, 10, 100, fuhuaYeQian],
  ],
];

/**
 * Finishing all five brings 30 + 20 + 20 + 50 + 20 = 140 draws.
 */
const EVENT_TASKS: readonly Task[] = [
  ['挑战主线10次', TaskKind.Battle, 10, 30, MainLineChallenge],
  ['快速挂机2次', TaskKind.QuickIdle, 2, 20, MainLineGuaji],
  ['强化装备10次', TaskKind.StrengthenEquipment, 10, 20, Equip],
  ['孵化异兽10次', TaskKind.Hatch, 10, 50, fuhuaYeQian],
  ['使用灵物5件', TaskKind.UseItem, 5, 20, bag],
];

/**
 * With a single number in cs the first and the last are the same, so one function serves both task
 * tables although they read different ends.
 */
const taskRow = ([ms, type, goal, ck, tz]: Task, id: number) => ({ id, ms, type, cs: [goal], ck, tz });

/**
 * Points 1 to 3 of each help text; the texts below go on with 4, so a further line here means
 * numbering those anew.
 */
const RULES = [
  '1. 每次抽卡可得十只异兽，前四次的结果自动保留。',
  '2. 此后每次抽卡，可用新结果替换已保留的结果，或放弃新结果继续抽卡。',
  '3. 从保留的结果中[color=#0b6000]择一领取[/color]，领取后不可再抽。',
];

/**
 * The icon is the system id as text, which is the name that the main button pictures are filed
 * under.
 */
const event = (id: number, name: string, paixu: number) => {
  return { ID: id, name, icon: String(id), or: 1, weizhi: MAIN_TYPE.MIDDLE as const, paixu, ios: 1 };
};

export default {
  swqc_249: TASKS_BY_DAY.flatMap((tasks, index) => {
    // The first group belongs to day 2, as day 1 has no tasks.
    const day = index + 2;
    // The id joins day and place: day 2 has 201 to 203, day 5 has 501 to 503. They stay unique as
    // long as a day has fewer than 100 tasks. Each day's three tasks bring 300 draws together.
    return tasks.map((task, place) => ({ ...taskRow(task, day * 100 + place + 1), day }));
  }),
  fyqc_252: EVENT_TASKS.map((task, index) => taskRow(task, index + 1)),
  tmqc_252: [
    {
      id: TianMingQianChou,
      czid: PRODUCTS[TianMingQianChou],
      reward: [
        [JADE, 0, 680],
        [1, 1124, 10],
        [1, 1102, 2],
      ],
    },
    {
      id: FuYunQianChou,
      czid: PRODUCTS[FuYunQianChou],
      reward: [
        [JADE, 0, 300],
        [1, 1123, 10],
        [1, 1101, 2],
      ],
    },
  ],
  chongzhi_602: [
    product(PRODUCTS[TianMingQianChou], 68, '天命千抽'),
    product(PRODUCTS[FuYunQianChou], 30, '福运千抽'),
  ],
  xtcs_206: [
    { id: 202804, num: kindCalled('zhulong') },
    { id: 211201, num: kindCalled('yinglong') },
    { id: 211202, num: kindCalled('fenghuang') },
  ],
  xitong_204: [
    event(FiveQianChou, '千抽盛典', 12),
    event(TianMingQianChou, '天命千抽', 13),
    event(FuYunQianChou, '福运千抽', 14),
  ],
  huodong_209: [TianMingQianChou, FuYunQianChou].map((id) => {
    // The activity, its type and its icon all carry the system id.
    return { id, type: id, main_icon: id, main_icon2: '', duli: 0 };
  }),
  ztm_007: [
    { id: 24901, wz: '口令不正确' },
    { id: 24902, wz: '没有抽卡次数' },
    { id: 24903, wz: '今日已领取抽卡结果' },
    { id: 24904, wz: '本轮时间已到，领取后可开始下一轮' },
  ],
  shuoming_603: [
    {
      id: 2601,
      neirong: [
        '[b]千抽盛典[/b]',
        ...RULES,
        `4. 首日输入口令“${PHRASE}”，即可领取1000次抽卡。`,
        '5. 往日未领取的结果可在“历史选择”中补领。',
      ].join('\n'),
    },
    {
      id: 2602,
      neirong: [
        '[b]天命千抽[/b]',
        ...RULES,
        '4. 抽卡不限次数。首次抽卡一小时后，领取过结果即可开始下一轮。',
        '5. 每日可重置1次，购买重置礼包可增加次数，早上8点重新计算。',
      ].join('\n'),
    },
    {
      id: 2603,
      neirong: [
        '[b]福运千抽[/b]',
        ...RULES,
        '4. 完成挑战目标可增加抽卡次数。首次抽卡一小时后，领取过结果即可开始下一轮。',
        '5. 每日可重置1次，购买重置礼包可增加次数，早上8点重新计算。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
