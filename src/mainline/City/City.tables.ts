import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  xitong_204: [
    { ID: UIConstEnum.zhuzhen, open: [[1, 1002]], ios: 1 },
    { ID: UIConstEnum.trial, open: [[1, 1005]], ios: 1 },
  ],
} satisfies TableRows;
