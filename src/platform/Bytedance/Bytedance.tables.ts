/*
 * Adds rows to two tables: a pair of city icons that share one placement, and the goods of three
 * one-time rewards. The zone finds the goods by the ids 215101 to 215103, and the sidebar window
 * lists those of 215101.
 */
import { MAIN_TYPE, platformName } from '@/core/enums/ComConst';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { bytedance_cebianlan, bytedance_addshort } = UIConstEnum;
const inCity = {
  weizhi: MAIN_TYPE.LEFTUP_BOTTOM_0 as const,
  ios: 1,
  platform_open: [platformName.bytedance_kova],
};

export default {
  xitong_204: [
    { ID: bytedance_cebianlan, name: '侧边栏', icon: 'sidebar', paixu: 17, ...inCity },
    { ID: bytedance_addshort, name: '桌面好礼', icon: 'shortcut', paixu: 18, ...inCity },
  ],
  xtcs_206: [
    // For coming from the sidebar, for adding the shortcut, for logging in by it.
    {
      id: 215101,
      other: [
        [4, 0, 100],
        [5, 0, 20_000],
      ],
    },
    { id: 215102, other: [[4, 0, 50]] },
    { id: 215103, other: [[5, 0, 50_000]] },
  ],
} satisfies TableRows;
