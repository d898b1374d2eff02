import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Singleton } from '@/layer/run';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { getItemCount } from './costs';

class Activations extends Singleton {
  /** How many of an item there were when the server was asked to take one. */
  readonly #counts = new Map<number, number>();

  await(itemId: number): void {
    this.#counts.set(itemId, getItemCount(itemId));
    GameWorld.control.on(MsgType.msg_bag_item_update, this.#checkAll, this);
  }

  #checkAll(): void {
    for (const [itemId, before] of this.#counts) {
      const count = getItemCount(itemId);
      if (count === before) continue;
      this.#counts.delete(itemId);
      if (count < before) ViewMgr.gInst().showTips('激活成功');
    }
  }
}

/** Says that a head, a frame or a title is active, once the server has taken its item; a refusal speaks for itself. */
export function tellActivation(itemId: number): void {
  Activations.gInst().await(itemId);
}
