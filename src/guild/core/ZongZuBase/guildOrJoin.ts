import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** For screens of members: leads everybody else to the guilds that he could join. */
export function guildOrJoin(): boolean {
  if (ZongZuBaseCtrl.gInst().myData) return true;
  ViewMgr.open(UIConstEnum.zongzu_join_list);
  return false;
}
