import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { getItemCount } from './costs';

/** Says that a head, a frame or a title is active, once the server has taken its item; a refusal speaks for itself. */
export function tellActivation(itemId: number): void {
  const before = getItemCount(itemId);
  GameWorld.control.once(MsgType.msg_bag_item_update, () => {
    if (getItemCount(itemId) < before) ViewMgr.gInst().showTips('激活成功');
  });
}
