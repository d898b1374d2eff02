/*
 * Table rows for the settings: the price of a new name, a screen title and the texts for refusals.
 */
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  // What a change of name costs.
  xtcs_206: [{ id: 101301, other: [[4, 0, 200]] }],
  xbq_117: [{ id: UIConstEnum.SettingMain, name: '个人信息' }],
  ztm_007: [
    { id: 23301, wz: '兑换码无效' },
    { id: 23302, wz: '兑换码已使用' },
    { id: 23303, wz: '该外观已激活' },
  ],
} satisfies TableRows;
