import { kindCalled } from '@/pets/YiShou/kinds';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { TaskKind } from './TaskKind';

declare module '@/tables/Tables' {
  interface Tables {
    rcrw_218: rcrw_218;
    rccj_218: rccj_218;
    rccjdj_218: rccjdj_218;
    rchyzl_218: rchyzl_218;
    zzldrw_217: zzldrw_217;
  }

  /** Daily tasks. */
  interface rcrw_218 {
    readonly id: number;
    readonly rwms: string;
    /** The activity that it brings. */
    readonly hyd: number;
    readonly reward: GoodsList;
    /** Its last entry is what has to be reached. */
    readonly rwcs: readonly number[];
    /** The screen where it is done; 0 for none. */
    readonly tzjm: number;
    readonly type: TaskKind;
  }

  /** Achievements. */
  interface rccj_218 {
    readonly id: number;
    /** Its page, 1 to 3. */
    readonly yqfl: number;
    /** The chain of which it is a step. */
    readonly cjlx: number;
    /** 1 when it goes once it is claimed. */
    readonly hz: number;
    readonly cjms: string;
    readonly reward: GoodsList;
    /** Its last entry is what has to be reached. */
    readonly cs: readonly number[];
    readonly tzjm: number;
    readonly type: TaskKind;
  }

  /** Levels of achievements, by their numbers from 1 on. */
  interface rccjdj_218 {
    readonly id: number;
    readonly dj: number;
    /** The points that it takes. */
    readonly sj: number;
    readonly reward: GoodsList;
  }

  /** Tiers of the pass of daily activity. */
  interface rchyzl_218 {
    readonly id: number;
    readonly qs: number;
    readonly active: number;
    /** The free track; its cell shows the first entry. */
    readonly award: GoodsList;
    readonly award2: GoodsList;
  }

  /** Tasks of the guild's territory: 1 for the day, 2 for the season. */
  interface zzldrw_217 {
    readonly id: number;
    readonly dlx: number;
  }
}

const { MainLineChallenge, MainLineGuaji, Equip, bag, vip, zongzu_main, youli, daily_trial } = UIConstEnum;
const { task_zl, recharge_main } = UIConstEnum;

type DailyTask = readonly [string, TaskKind, goal: number, points: number, screen: number, ...GoodsList];

/** They bring less than two chests. */
const DAILY: readonly DailyTask[] = [
  ['登录游戏', TaskKind.Login, 1, 10, 0, [JADE, 0, 20]],
  ['挑战主线妖兽', TaskKind.Battle, 3, 15, MainLineChallenge, [1, 1201, 20]],
  ['领取挂机收益', TaskKind.ClaimIdle, 2, 15, MainLineGuaji, [STONES, 0, 5_000]],
  ['快速挂机', TaskKind.QuickIdle, 1, 10, MainLineGuaji, [1, 1120, 2]],
  ['强化装备', TaskKind.StrengthenEquipment, 5, 15, Equip, [1, 1145, 1]],
  ['打开行囊中的灵物', TaskKind.UseItem, 2, 15, bag, [1, 1115, 2]],
  ['领取每日宝箱', TaskKind.OpenVipBox, 1, 10, vip, [JADE, 0, 30]],
  ['派遣异兽游历', TaskKind.SendPets, 2, 10, youli, [1, 1123, 1]],
  ['扫荡每日试炼', TaskKind.SweepTrial, 2, 10, daily_trial, [1, 1118, 2]],
  ['身在宗族之中', TaskKind.JoinGuild, 1, 10, zongzu_main, [1, 1121, 1]],
];

type Chain = readonly [page: number, TaskKind, text: (goal: number) => string, screen: number, ...number[]];

const CHAINS: readonly Chain[] = [
  [1, TaskKind.Level, (goal) => `角色等级达到${goal}级`, MainLineChallenge, 5, 10, 20, 30, 50],
  [1, TaskKind.StrengthenEquipment, (goal) => `累计强化装备${goal}次`, Equip, 5, 20, 60, 150, 300],
  [1, TaskKind.UseItem, (goal) => `累计打开${goal}件灵物`, bag, 5, 20, 50, 100],
  [2, TaskKind.Stage, (goal) => `主线通关${goal}关`, MainLineChallenge, 3, 10, 20, 30, 40],
  [2, TaskKind.Battle, (goal) => `累计挑战主线${goal}次`, MainLineChallenge, 5, 20, 50, 100],
  [3, TaskKind.Login, (goal) => `累计登录${goal}天`, 0, 1, 3, 7, 15, 30],
  [3, TaskKind.ClaimIdle, (goal) => `累计领取挂机收益${goal}次`, MainLineGuaji, 3, 10, 30, 80],
  [3, TaskKind.VipLevel, (goal) => `至尊等级达到${goal}级`, vip, 1, 3, 5, 7, 9],
];

const LEVELS = 12;

/** A year of seasons; who does all tasks of a day reaches the last tier in time. */
const SEASONS = fromTo(1, 12);
const DAYS_OF_SEASON = 30;
const TIERS = 20;
const POINTS_OF_TIER = 120;
const PASS_PRODUCT = 11303;
const FREE_GIFTS: GoodsList = [
  [JADE, 0, 60],
  [1, 1201, 40],
  [1, 1115, 4],
  [1, 1145, 1],
];
const PAID_GIFTS: GoodsList = [
  [1, 1301, 1],
  [1, 1202, 30],
  [1, 1102, 1],
  [1, 1120, 5],
];

export default {
  rcrw_218: DAILY.map(([rwms, type, goal, hyd, tzjm, ...reward], index) => ({
    id: index + 1,
    rwms,
    hyd,
    reward,
    rwcs: [goal],
    tzjm,
    type,
  })),
  rccj_218: CHAINS.flatMap(([yqfl, type, text, tzjm, ...goals], chain) =>
    goals.map((goal, step) => ({
      id: 100 * (chain + 1) + step + 1,
      yqfl,
      cjlx: chain + 1,
      hz: 0,
      cjms: text(goal),
      reward: [
        [JADE, 0, 20 * (step + 1)],
        [1, 1201, 20 * (step + 1)],
      ] as const,
      cs: [goal],
      tzjm,
      type,
    })),
  ),
  rccjdj_218: Array.from({ length: LEVELS }, (_, index) => ({
    id: index + 1,
    dj: index + 1,
    sj: 20 * (index + 1) + 10 * index,
    reward: [
      [JADE, 0, 50 * (index + 1)],
      [1, 1145, 1 + Math.floor(index / 3)],
    ] as const,
  })),
  rchyzl_218: SEASONS.flatMap((qs) =>
    Array.from({ length: TIERS }, (_, tier) => ({
      id: 100 * qs + tier + 1,
      qs,
      active: POINTS_OF_TIER * (tier + 1),
      award: [FREE_GIFTS[tier % 4] as GoodsList[number]],
      award2: [
        PAID_GIFTS[tier % 4] as GoodsList[number],
        [JADE, 0, 120] as const,
        [STONES, 0, 50_000] as const,
      ],
    })),
  ),
  zl_010: SEASONS.map((qs) => ({
    id: 2000 + qs,
    lx: PassKind.DailyTasks,
    qs,
    qsts: DAYS_OF_SEASON * (qs - 1) + 1,
    jsts: DAYS_OF_SEASON * qs,
    cz: PASS_PRODUCT,
    name: '活跃战令',
  })),
  chongzhi_602: [product(PASS_PRODUCT, 68, '活跃战令')],
  h_124: [{ id: task_zl, bjt: 'passBg', lhid: kindCalled('tianma') }],
  xitong_204: [
    { ID: task_zl, name: '活跃战令', icon: 'daily-pass', paixu: 7, ios: 1 },
    { ID: recharge_main, main_icon: [task_zl] },
  ],
  wdrw_254: [],
  xtcs_206: [
    // What the daily chest costs, and what it holds.
    { id: Constant.ChestPrice, num: 100 },
    {
      id: Constant.Chest,
      other: [
        [JADE, 0, 100],
        [1, 1115, 5],
      ],
    },
  ],
  shuoming_603: [
    { id: 1501, neirong: '完成日常任务可获得活跃，活跃满后可打开宝箱。\n日常任务每天早上8点重置。' },
    { id: 1502, neirong: '成就达成后可领取奖励与成就点数，点数满后可打开成就宝箱。' },
  ],
} satisfies TableRows;
