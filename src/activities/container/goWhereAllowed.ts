import { RoleCtrl } from '@/core/role/RoleCtrl';
import { isForMembers } from '@/player/Task/TaskKind';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Some tasks and sources are for members of a guild; their ids say which. */
export function goWhereAllowed(id: number, screen: number): void {
  const isMember = Boolean(RoleCtrl.gInst().getRoleInfo()?.unionId);
  if (isForMembers(id) && !isMember) ViewMgr.gInst().showTips('未加入宗族');
  else if (screen) ViewMgr.open(screen);
}
