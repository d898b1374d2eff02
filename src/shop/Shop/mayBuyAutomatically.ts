import { TeQuanType } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { VipCtrl } from '@/player/Vip/VipCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Whether the player's VIP level lets the shops buy by themselves. If not, he is told which one does. */
export function mayBuyAutomatically(): boolean {
  const level = RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
  if (VipCtrl.gInst().getTqCfgByLvAndType(level, TeQuanType.shop_auto)?.jtsz) return true;
  ViewMgr.gInst().showTips('至尊10级解锁自动购买');
  return false;
}
