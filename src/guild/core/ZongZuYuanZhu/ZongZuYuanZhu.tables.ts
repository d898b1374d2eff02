import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    zzyz_217: zzyz_217;
  }

  /** What members of a guild can ask for. */
  interface zzyz_217 {
    readonly id: number;
    /** From which level on; higher ones replace it. */
    readonly lv: number;
    /** 1 for luxuries, 2 for daily needs. */
    readonly jc: number;
    readonly reward: GoodsList;
  }
}

const LUXURIES = [
  [1001, 2],
  [1118, 3],
  [1122, 1],
  [1004, 2],
  [1119, 8],
] as const;

const tier = (lv: number, times: number) => {
  const needs: GoodsList = [
    [JADE, 0, 60],
    [STONES, 0, 5000],
    [1, 1120, 5],
    [1, 1121, 4],
    [1, 1123, 3],
  ];
  const luxuries: GoodsList = LUXURIES.map(([id, count]) => [1, id, count]);
  return [luxuries, needs].flatMap((goods, index) =>
    goods.map(([type, id, count], place) => ({
      id: lv * 100 + index * 10 + place + 1,
      lv,
      jc: index + 1,
      reward: [[type, id, count * times] as const],
    })),
  );
};

export default {
  zzyz_217: [...tier(1, 1), ...tier(60, 3)],
  xitong_204: [
    { ID: UIConstEnum.ZongzuYuanzhuChoose, name: '发起求助', ios: 1 },
    { ID: UIConstEnum.ZongzuYuanzhuList, name: '宗族援助', ios: 1 },
  ],
  xtcs_206: [
    // How often a day a member can help for free, and then for this price.
    { id: Constant.FreeHelps, num: 5 },
    { id: Constant.PaidHelps, num: 5 },
    { id: Constant.Price, other: [[JADE, 0, 20]] },
    // How much help it takes.
    { id: Constant.HelpsNeeded, num: 5 },
  ],
  ztm_007: [
    { id: 30081, wz: '今日援助次数已用完' },
    { id: 30082, wz: '该族人已得到足够的援助' },
    { id: 30083, wz: '该族人不再需要援助' },
  ],
} satisfies TableRows;
