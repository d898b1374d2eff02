import { TeQuanType } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { VipCtrl } from '@/player/Vip/VipCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { isBare } from '../City/isBare';
import type { MainLineChalView } from './MainLineChalView';

const EXPEDITIONS_A_DAY = 200802;

/** How many expeditions are left of those that the day allows. */
export function showExpeditions({ youliGro, youliPro, youliLb, youli1Lb }: MainLineChalView): void {
  const expeditions = findInstance<{ readonly tourNum: number }>('YouliCtrl');
  youliGro.visible = !!expeditions && FuncOpenCtrl.gInst().isOpen(UIConstEnum.youli) && !isBare();
  if (!expeditions) return;
  const vipLevel = RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
  const bonus = VipCtrl.gInst().getTqCfgByLvAndType(vipLevel, TeQuanType.youli)?.jtsz ?? 0;
  youliPro.max = CommonUtils.getConstNum(EXPEDITIONS_A_DAY) + bonus;
  youliPro.value = expeditions.tourNum;
  youli1Lb.text = expeditions.tourNum;
  youliLb.text = `/${youliPro.max}`;
}
