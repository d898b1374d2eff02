/*
 * Declares the three tables of the war and fills them, together with its rows in shared tables
 * such as the activities, tab names, messages and rules. Short lists are the source, and the
 * export unfolds them by season, place and day. The ids of places and tasks are computed from
 * their positions, so reordering a list gives its rows other ids.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    xmgk_247: xmgk_247;
    xmpm_247: xmpm_247;
    xmzl_247: xmzl_247;
  }

  /** The floors of the tower. */
  interface xmgk_247 {
    readonly id: number;
  }

  /** What the places of a season bring. */
  interface xmpm_247 {
    readonly id: number;
    readonly qs: number;
    /**
     * Both ends belong to it: [4, 10] covers seven places.
     */
    readonly pm: readonly [first: number, last: number];
    readonly reward: GoodsList;
    /** The points that it takes to stand there. */
    readonly tj: number;
  }

  /** Tasks that support the war, each with a blessing for its battles. */
  interface xmzl_247 {
    readonly id: number;
    /**
     * Season 1 or 2. Only in the first do the tasks change by the day; those of the second have 0
     * in kfts.
     */
    readonly qs: number;
    /** In the first season: the server's day. */
    readonly kfts: number;
    readonly bt: string;
    readonly ms: string;
    /** The points, and whether each floor brings them. */
    readonly jf: number;
    readonly jflx: number;
    /** The last one has to be reached. */
    readonly cs: readonly number[];
    readonly type: TaskKind;
    readonly icon: string;
    /** Where it is done. */
    readonly jm: number;
  }
}

const { XianMoZhiZhan_porch: WAR, XianMoZhiZhan_rank, XianMoZhiZhan_zudui } = UIConstEnum;
const { XianMoZhiZhan_zhuli, XianMoZhiZhan_dengding } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, Equip, bag, trial, fuhuaYeQian } = UIConstEnum;

const FLOORS = 6;
const SEASONS = [1, 2];
/** The war may run on any of the server's first days. */
const DAYS = 14;
const TASKS_A_DAY = 4;
const [ONCE, EACH_FLOOR] = [1, 2];

/**
 * The ranges follow each other without a gap, and each asks for fewer points than the one before,
 * down to none from the eleventh place on.
 */
const PLACES: readonly (readonly [first: number, last: number, points: number, jade: number])[] = [
  [1, 1, 500, 2000],
  [2, 2, 400, 1500],
  [3, 3, 300, 1200],
  [4, 10, 100, 800],
  [11, 50, 0, 400],
];

/**
 * The order has to match the destructuring in taskRow, which tells the columns apart by position
 * alone.
 */
type Task = readonly [
  ...[name: string, text: string, points: number, counts: number],
  ...[goal: number, TaskKind, blessing: string, screen: number],
];

const TASKS: readonly Task[] = [
  ['朱厌之怒', '挑战主线5次', 50, ONCE, 5, TaskKind.Battle, 'fire-strength', MainLineChallenge],
  ['天马踏云', '快速挂机2次', 10, EACH_FLOOR, 2, TaskKind.QuickIdle, 'light-speed', MainLineGuaji],
  ['灵葫纳福', '使用灵物5件', 30, ONCE, 5, TaskKind.UseItem, 'wood-luck', bag],
  ['玉瓶回春', '孵化异兽5次', 20, ONCE, 5, TaskKind.Hatch, 'water-heal', fuhuaYeQian],
  ['磐石护体', '强化装备10次', 10, EACH_FLOOR, 10, TaskKind.StrengthenEquipment, 'earth-tough', Equip],
  ['幽冥夺魄', '扫荡试炼2次', 40, ONCE, 2, TaskKind.SweepTrial, 'dark-attack', trial],
];

/**
 * The goal becomes a list of one, since cs may hold several steps of which the last counts.
 */
const taskRow = (task: Task, id: number, qs: number, kfts: number) => {
  const [bt, ms, jf, jflx, goal, type, icon, jm] = task;
  return { id, qs, kfts, bt, ms, jf, jflx, cs: [goal], type, icon, jm };
};

/** Each day has some of them, in turn. */
const tasksOfDay = (day: number) =>
  Array.from({ length: TASKS_A_DAY }, (_, place) => {
    // Day 5 takes the tasks at 5, 0, 1 and 2 with the ids 501 to 504. The remainder keeps the
    // index within TASKS, which the cast relies on. The highest id, 1404 on day 14, stays below
    // the second season's 2001.
    const task = TASKS[(day + place) % TASKS.length] as Task;
    return taskRow(task, day * 100 + place + 1, 1, day);
  });

/**
 * The heading and four rules are common to both seasons; each adds a fifth of its own about the
 * support tasks.
 */
const rules = (...more: string[]) => [
  '[b]仙魔之战[/b]',
  '1. 三人成队，由队长带领逐层攀登。队长可拖动调整座次，倍速与跳过以队长为准。',
  '2. 每次攀登消耗一次挑战次数，登得越高，[color=#0b6000]仙魔积分[/color]越多；赛季结束后按积分排行发放奖励。',
  '3. 勾选助战不消耗挑战次数，也不获得结算奖励。',
  '4. 登上顶层的队伍名留登顶榜，并为全服降下红包雨。',
  ...more,
];

/**
 * Places get their ids by season, 101 to 105 and 201 to 205. The amounts of the goods shrink with
 * the place, from 5 to 1 and from 10 to 2, so a sixth place would bring none of them.
 */
export default {
  xmgk_247: Array.from({ length: FLOORS }, (_, index) => ({ id: index + 1 })),
  xmpm_247: SEASONS.flatMap((qs) =>
    PLACES.map(([first, last, tj, jade], index) => ({
      id: qs * 100 + index + 1,
      qs,
      pm: [first, last] as const,
      tj,
      reward: [
        [JADE, 0, jade],
        [1, 1122, 5 - index],
        [1, 1102, 10 - 2 * index],
      ] as const,
    })),
  ),
  xmzl_247: [
    ...Array.from({ length: DAYS }, (_, index) => tasksOfDay(index + 1)).flat(),
    ...TASKS.map((task, index) => taskRow(task, 2001 + index, 2, 0)),
  ],
  xtcs_206: [
    { id: Constant.Gift, other: [[JADE, 0, 200]] },
    // So many packets can be grabbed a day.
    { id: Constant.GrabsADay, num: 10 },
  ],
  xitong_204: [
    {
      ID: WAR,
      name: '仙魔之战',
      icon: String(WAR),
      or: 1,
      ios: 1,
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 18,
    },
  ],
  huodong_209: [{ id: WAR, type: WAR, main_icon: WAR, main_icon2: '', duli: 0 }],
  xbq_117: [
    { id: XianMoZhiZhan_rank, name: '排行' },
    { id: XianMoZhiZhan_zudui, name: '组队' },
    { id: XianMoZhiZhan_zhuli, name: '助力' },
    { id: XianMoZhiZhan_dengding, name: '登顶' },
  ],
  ztm_007: [
    { id: 31_601, wz: '仙魔之战尚未开启' },
    { id: 31_602, wz: '只有队长可以操作' },
    { id: 31_603, wz: '队伍不存在' },
    { id: 31_604, wz: '队伍人数已满' },
    { id: 31_605, wz: '挑战次数不足' },
    { id: 31_606, wz: '红包雨已结束' },
    { id: 31_607, wz: '今日可抢红包已达上限' },
    { id: 31_608, wz: '你已在队伍中' },
  ],
  shuoming_603: [
    {
      id: 2501,
      neirong: rules('5. 每日助力任务不同，完成后可获得助力积分与战斗加成，早上8点更新。').join('\n'),
    },
    { id: 2502, neirong: rules('5. 助力任务整个赛季有效，完成后可获得助力积分与战斗加成。').join('\n') },
  ],
} satisfies TableRows;
