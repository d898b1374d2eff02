import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { fightType } from './fightType';

/** For what would cover a battle, its result or a race: it comes when the player has left them, or else at once. */
export function afterBattle(show: () => void): void {
  if (fightType()) GameWorld.control.once(MsgType.leave_battle, show);
  else if (ViewMgr.gInst().isShowById(UIConstEnum.north_fish_run_game))
    GameWorld.control.once(MsgType.close_view_fixed, () => afterBattle(show));
  else show();
}
