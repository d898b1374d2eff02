import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { PrivilegeByType } from '@/core/mainline/MainLineGuajiVo';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

interface Privileges {
  getTqIsEffect(key: number): boolean;
  /** When each ends; −1 for never. */
  readonly teQuanData: Readonly<Record<number, number>>;
}

const IDLE = PrivilegeByType.MainQuestAFKTimesPrivilege;
const [ORDINARY, PRIVILEGED] = [2001, 2002];

const privileges = () => findInstance<Privileges>('TeQuanCtrl');

export function isPrivilegeOffered(): boolean {
  const isOpen = FuncOpenCtrl.gInst().isOpen(UIConstEnum.MainLineGuajiTeQuan);
  return privileges() !== undefined && isOpen && !CommonUtils.isIosHide();
}

export function hasIdlePrivilege(): boolean {
  return privileges()?.getTqIsEffect(IDLE) ?? false;
}

/** In seconds; 0 when it never ends. */
export function privilegeLeft(): number {
  const end = privileges()?.teQuanData[IDLE] ?? 0;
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
  if (activity) activity.selectNum = 1;
  ViewMgr.open(UIConstEnum.meiri_tequan);
}
