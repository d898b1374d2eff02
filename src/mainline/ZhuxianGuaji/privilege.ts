/*
 * Answers what the rest of the idle screens ask about the idle privilege: whether it is offered,
 * whether it is in effect, how long it lasts, which figure goes with it and where it is sold.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { PrivilegeByType } from '@/core/mainline/MainLineGuajiVo';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { TeQuanCtrl } from '@/player/TeQuan/TeQuanCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

const IDLE = PrivilegeByType.MainQuestAFKTimesPrivilege;
const [ORDINARY, PRIVILEGED] = [2001, 2002];

export function isPrivilegeOffered(): boolean {
  return FuncOpenCtrl.gInst().isOpen(UIConstEnum.MainLineGuajiTeQuan) && !CommonUtils.isIosHide();
}

export function hasIdlePrivilege(): boolean {
  return TeQuanCtrl.gInst().getTqIsEffect(IDLE);
}

/** In seconds; 0 when it never ends. */
export function privilegeLeft(): number {
  const end = TeQuanCtrl.gInst().teQuanData.get(IDLE) ?? 0;
  // An end already past gives 0, as does a missing one, so 0 alone does not say that the privilege
  // is in effect; ask `hasIdlePrivilege` for that.
  return Math.max(0, end - ServerTime.gInst().serverTime);
}

/** The figure that gathers the idle income. */
export function idleModel(): number {
  return hasIdlePrivilege() ? PRIVILEGED : ORDINARY;
}

/** It is sold on the second tab. */
export function openPrivileges(): void {
  ViewMgr.close(UIConstEnum.MainLineGuaji);
  const [activity] = CustomActCtrl.gInst().getActVoBySysId(UIConstEnum.meiri_tequan);
  // Counted from zero, and set before the window opens.
  if (activity) activity.selectNum = 1;
  ViewMgr.open(UIConstEnum.meiri_tequan);
}
