import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { GlobalCtrl } from './GlobalCtrl';

/** For news that nobody has asked for: they come when the player looks at his home screen. The latest count. */
export function whenHome(tell: () => void): void {
  ViewMgr.gInst().getViewById(GlobalCtrl.gInst().sysId)?.whenSeen(tell);
}
