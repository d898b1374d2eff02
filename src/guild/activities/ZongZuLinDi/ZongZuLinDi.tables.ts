import { madeUpPower } from '@/battle/BuZhen/madeUpTeam';
import { TaskKind } from '@/player/Task/TaskKind';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant as ZongZuLieYaoConstant } from '../ZongZuLieYao/constants';
import { Constant } from './constants';
import { guardsOf } from './guards';
import { LingdiType } from './LingdiType';

declare module '@/tables/Tables' {
  interface Tables {
    zzld_217: zzld_217;
    zzldjl_217: zzldjl_217;
  }

  /** Kinds of territories. */
  interface zzld_217 {
    readonly id: number;
    readonly mz: string;
    /** The guard who holds it first. */
    readonly name: string;
    readonly head: string;
    readonly zhanli: number;
    /** The points of ten minutes, for who holds it and for who helps. */
    readonly zsjf: number;
    readonly xzjf: number;
    /** How many can help. */
    readonly xz: number;
  }

  /** What the season brings, by the guild's place. */
  interface zzldjl_217 {
    readonly id: number;
    readonly reward: GoodsList;
  }

  interface zzldrw_217 {
    readonly ms: string;
    readonly reward: GoodsList;
    /** How often it has to happen. */
    readonly cs: readonly number[];
    /** What it counts. */
    readonly type: number;
  }
}

const [XIAN_YU, LING_SHI, MERIT] = [4, 5, 7];
const [DAILY, SEASON] = [1, 2];
const { AttackTerritory, HoldTerritory } = TaskKind;

/** Of a day, then of a season. */
const TASKS = [
  [101, DAILY, '发起1次领地挑战', AttackTerritory, 1, 20],
  [102, DAILY, '发起3次领地挑战', AttackTerritory, 3, 40],
  [103, DAILY, '驻守或协助1处领地', HoldTerritory, 1, 30],
  [201, SEASON, '赛季内发起10次领地挑战', AttackTerritory, 10, 100],
  [202, SEASON, '赛季内驻守或协助5次', HoldTerritory, 5, 120],
  [203, SEASON, '赛季内驻守或协助15次', HoldTerritory, 15, 200],
] as const;

export default {
  zzld_217: [
    {
      id: LingdiType.gaoji,
      mz: '高级领地',
      name: '镇城神将',
      head: 'taowu',
      zhanli: madeUpPower(guardsOf(LingdiType.gaoji)),
      zsjf: 30,
      xzjf: 10,
      xz: 4,
    },
    {
      id: LingdiType.zhongji,
      mz: '中级领地',
      name: '守关灵兽',
      head: 'xiezhi',
      zhanli: madeUpPower(guardsOf(LingdiType.zhongji)),
      zsjf: 20,
      xzjf: 6,
      xz: 2,
    },
    { id: LingdiType.zhuanshu, mz: '专属领地', name: '看园仙童', head: 'yutu', zsjf: 8 },
  ],
  zzldjl_217: [500, 350, 250, 150].map((jade, index) => ({
    id: index + 1,
    reward: [
      [XIAN_YU, 0, jade],
      [MERIT, 0, 4 * jade],
      [LING_SHI, 0, 400 * jade],
    ],
  })),
  zzldrw_217: TASKS.map(([id, dlx, ms, type, times, jade]) => ({
    id,
    dlx,
    ms,
    type,
    cs: [times],
    reward: [
      [XIAN_YU, 0, jade],
      [LING_SHI, 0, 300 * jade],
    ],
  })),
  xitong_204: [{ ID: UIConstEnum.ZongZuLinDi_Main, name: '宗族领地', ios: 1 }],
  xbq_117: [
    { id: UIConstEnum.ZongZuLinDi_Record, name: '战报' },
    { id: UIConstEnum.ZongZuLinDi_MVP, name: 'MVP' },
    { id: UIConstEnum.ZongZuLinDi_Task, name: '任务' },
    { id: UIConstEnum.ZongZuLinDi_ChildMainView, name: '领地' },
  ],
  shuoming_603: [
    {
      id: 1207,
      neirong: [
        '1. 每周一10点至周五22点，各宗族争夺同一片领地。',
        '2. 驻守或协助领地可获积分，领地越高，积分越多。',
        '3. 赛季结束时，按宗族积分的排名发放奖励。',
        '4. 个人积分第一且达标者，当选赛季MVP。',
      ].join('\n'),
    },
  ],
  ztm_007: [
    { id: 21_301, wz: '本赛季已结束' },
    { id: 21_302, wz: '挑战次数不足' },
    { id: 21_303, wz: '领地归属已变化' },
    { id: 21_304, wz: '该领地已有玩家驻守' },
    { id: 21_305, wz: '每天10点到22点为占领时间' },
  ],
  xtcs_206: [
    // The person who explains the rest between two seasons.
    { id: 106_501, num: 106_501 },
    { id: Constant.MvpReward, other: [[XIAN_YU, 0, 800]] },
    // What a conquered territory brings.
    {
      id: Constant.Conquest,
      other: [
        [MERIT, 0, 60],
        [LING_SHI, 0, 6000],
      ],
    },
    { id: Constant.MvpPoints, num: 500 },
    // The price of an attack, and of a challenge in the cave hunt.
    { id: ZongZuLieYaoConstant.Price, other: [[XIAN_YU, 0, 50]] },
  ],
} satisfies TableRows;
