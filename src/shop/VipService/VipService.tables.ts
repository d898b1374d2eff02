/*
 * Adds the system's row; its icon is named by the id as text, as in the picture table's key.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const ID = UIConstEnum.vip_service;

export default {
  xitong_204: [
    { ID, name: '专属客服', icon: String(ID), or: 1, weizhi: MAIN_TYPE.LEFTUP_TYPE, paixu: 16, ios: 1 },
  ],
} satisfies TableRows;
