import { ONLY_WHILE_ANNOUNCED } from '@/core/activity/constants';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ENTRIES } from './events';

declare module '@/tables/Tables' {
  interface xitong_204 {
    /** Its rank among the icons of its area, or among the tabs of its entry. */
    readonly paixu: number;
    /** The effect over its icon; 0 for none. */
    readonly effect: number;
    /** The mark at the icon's corner: 1 for "new". */
    readonly biaoqian: number;
  }
}

const NEW = 1;

export default {
  xitong_204: [
    { ID: UIConstEnum.zhuzhen, open: [[1, 1002]], ios: 1 },
    { ID: UIConstEnum.trial, open: [[1, 1005]], ios: 1 },
    ...ENTRIES.map(({ id, name, area, stays }, index) => ({
      ID: id,
      icon: String(id),
      weizhi: area,
      paixu: index,
      or: stays ? 0 : ONLY_WHILE_ANNOUNCED,
      biaoqian: id === UIConstEnum.XianShiHuoDong ? NEW : 0,
      ...(name && { name, ios: 1 }),
    })),
  ],
  // In the world's towns it is day from 6 to 18 o'clock.
  xtcs_206: [{ id: 215201, other: [[18, 6]] }],
} satisfies TableRows;
