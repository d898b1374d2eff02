import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Whether the player looks at the field, or at a pop-up over it, and hasn't gone to his mail or another home. */
export function isAtBattle(): boolean {
  return ViewMgr.gInst().isShowById(UIConstEnum.temp, true);
}
