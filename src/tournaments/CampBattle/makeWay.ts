import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from '@/core/server/fightType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** The screen of the present stage takes the place of another one, but never that of a battle. */
export function makeWay(screen: number): void {
  if (fightType()) {
    GameWorld.control.once(MsgType.leave_battle, () => makeWay(screen));
  } else if (ViewMgr.gInst().isShowById(screen)) {
    ViewMgr.close(screen);
    ViewMgr.open(UIConstEnum.campBattle);
  }
}
