import { BATTLE_SCREENS } from '@/ui/framework/view/battleScreens';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Whether the player looks at the field, or at a pop-up over it, and hasn't gone to his mail or another home. */
export function isAtBattle(): boolean {
  return BATTLE_SCREENS.some((id) => ViewMgr.gInst().isShowById(id, true));
}
