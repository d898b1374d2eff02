import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { findInstance } from '@/layer/classes';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** After so many days the opening celebration changes its picture. */
export const FIRST_DAYS = 7;

/** The picture of an entry of the city; several change with their period. */
export function entryPicture({ ID, icon }: Row<'xitong_204'>): string {
  const suffix = suffixOf(ID);
  const name = CustomActCtrl.gInst().getIconData(ID)?.icon || icon;
  return suffix ? `${name}_${suffix}` : `${name}`;
}

function suffixOf(id: number): number | string | undefined {
  switch (id) {
    case UIConstEnum.first_charge:
      return 1;
    case UIConstEnum.kaifu_qingdian:
      return GlobalCtrl.gInst().openDays > FIRST_DAYS ? 1 : undefined;
    case UIConstEnum.theme_purchase:
      return findInstance('ThemePurchaseCtrl')?.getQs();
    case UIConstEnum.hundun_ZhiGou:
      return CustomActCtrl.gInst().getActVoBySysId(id)[0]?.qishu;
    default:
      return undefined;
  }
}
