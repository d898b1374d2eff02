import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { JOBS, TOUR_ITEMS } from './jobs';
import { TourConst } from './TourConst';

declare module '@/tables/Tables' {
  interface Tables {
    yljc_221: yljc_221;
    yljs_221: yljs_221;
  }

  /** Kinds of jobs for pets. */
  interface yljc_221 {
    readonly id: number;
    readonly name: string;
    /** How many minutes it takes. */
    readonly ylsc: number;
    /** The stars that one of the pets needs. */
    readonly xj: number;
    readonly pz: number;
  }

  /** What it costs to end a job at once. */
  interface yljs_221 {
    readonly id: number;
    /** From so many minutes left to so many. */
    readonly min: readonly (readonly [lowest: number, highest: number])[];
    readonly cost: GoodsList;
  }
}

const { points: POINTS, permit: PERMIT } = TOUR_ITEMS;
const POINTS_A_JOB = 10;

/** Up to so many minutes, in jade. */
const SPEED = [
  [15, 5],
  [30, 10],
  [60, 20],
  [120, 40],
  [180, 60],
  [1440, 80],
] as const;

export default {
  yljc_221: JOBS.map(({ name, quality, minutes, star }, index) => ({
    id: index + 1,
    name,
    ylsc: minutes,
    xj: star,
    pz: quality,
  })),
  yljs_221: SPEED.map(([highest, price], index) => ({
    id: index + 1,
    min: [[index ? (SPEED[index - 1]?.[0] ?? 0) + 1 : 0, highest]] as const,
    cost: [[JADE, 0, price]] as const,
  })),
  xtcs_206: [
    { id: TourConst.Points, other: [[POINTS, 0, POINTS_A_JOB]] },
    { id: TourConst.Cap, num: 60 },
    { id: TourConst.Rare, num: 5 },
    { id: TourConst.Price, num: 30 },
    { id: TourConst.Permit, num: PERMIT },
  ],
  daoju_201: [
    {
      id: POINTS,
      name: '游历值',
      icon: POINTS,
      quality: 3,
      leixing: item_type.huobi,
      miaoshu: '派遣异兽游历所需，每日重置时补充。',
    },
    {
      id: PERMIT,
      name: '游历令',
      icon: PERMIT,
      quality: 3,
      leixing: item_type.cost,
      miaoshu: '持此令牌，可为异兽换一批游历任务。',
      tiaozhuan: UIConstEnum.youli,
    },
  ],
  xitong_204: [{ ID: UIConstEnum.youli, name: '异兽游历', open: [[1, 1003]], ios: 1 }],
  ztm_007: [{ id: 30603, wz: '派遣异兽不符合要求' }],
} satisfies TableRows;
