import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const LEVEL = 3;

export default {
  // The first and the last day after the zone's opening on which the showcase opens by itself.
  xtcs_206: [{ id: 212901, other: [[1, 14]] }],
  xitong_204: [{ ID: UIConstEnum.DaShenZhenRong_Main, name: '大神阵容', open: [[LEVEL, 20]], ios: 1 }],
} satisfies TableRows;
