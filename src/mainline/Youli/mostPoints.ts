import { TeQuanType } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { VipCtrl } from '@/player/Vip/VipCtrl';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TourConst } from './TourConst';

/** How many points for expeditions the player can have; his VIP level gives some of them. */
export function mostPoints(): number {
  const vipLevel = RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
  const bonus = VipCtrl.gInst().getTqCfgByLvAndType(vipLevel, TeQuanType.youli)?.jtsz ?? 0;
  return CommonUtils.getConstNum(TourConst.Cap) + bonus;
}
