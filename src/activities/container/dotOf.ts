/*
 * Finds the key of the red dot that belongs to a tab. Systems in the table use the key given
 * there; the others leave it to their activity, whose key can tell periods apart, as in 990001_2
 * for the second fair.
 */
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';

/** Tabs whose dot has a name of its own. */
const NAMED: Readonly<Record<number, ReddotKey>> = {
  [UIConstEnum.PengLaiGe_Ta]: ReddotEnum.penglaige_jianzao_red,
  [UIConstEnum.PengLaiGe_PersonalTarget]: ReddotEnum.penglaige_gerenmubiao_red,
  [UIConstEnum.PengLaiGe_ServerTarget]: ReddotEnum.penglaige_quanfumubiao_red,
  [UIConstEnum.PengLaiGe_DuiHuan]: ReddotEnum.penglaige_duihuan_red,
  [UIConstEnum.PengLaiGe_XunXian]: ReddotEnum.penglaige_xuanxian_red,
  [UIConstEnum.transfer_login]: UIConstEnum.transfer_login,
  [UIConstEnum.transfer_recharge]: UIConstEnum.transfer_recharge,
  [UIConstEnum.NiuDang_Main]: ReddotEnum.niuDan_Red,
};

/**
 * The table comes first, so an entry there hides the activity's own key.
 */
export function dotOf(tab: CustomActVo): ReddotKey {
  return NAMED[tab.sysId] ?? tab.getReddotKey();
}
