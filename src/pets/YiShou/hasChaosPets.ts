import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';

/** Their camp appears on a later day of the server. */
export function hasChaosPets(): boolean {
  return GlobalCtrl.gInst().openDays >= CommonUtils.getConstNum(Constant.FirstDayOfChaos);
}
