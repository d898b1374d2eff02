/*
 * Supplies rows for three currencies and for the status text that answers an unknown command.
 */
import type { TableRows } from '@/tables/Tables';

export default {
  sx_005: [
    { id: 3, name: '经验', type: 1 },
    { id: 4, name: '仙玉', type: 1 },
    { id: 5, name: '灵石', type: 1 },
  ],
  ztm_007: [{ id: 9901, wz: '没有这条命令' }],
} satisfies TableRows;
