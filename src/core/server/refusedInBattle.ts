import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { fightType } from './fightType';

/** Whether a battle runs that another one has to wait for, which the player is told. */
export function refusedInBattle(): boolean {
  if (!fightType()) return false;
  ViewMgr.gInst().showTips('当前正在战斗中');
  return true;
}
