import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  xitong_204: [
    { ID: UIConstEnum.zhuzhen, open: [[1, 1002]], ios: 1 },
    { ID: UIConstEnum.trial, open: [[1, 1005]], ios: 1 },
  ],
  // In the world's towns it is day from 6 to 18 o'clock.
  xtcs_206: [{ id: 215201, other: [[18, 6]] }],
} satisfies TableRows;
