import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { perRun } from '@/layer/run';
import type { BagUpdateVo } from './BagUpdateVo';
import { BAG_LISTENERS } from './bagListeners';

/** Tells each feature that something of its own has changed in the bag. */
export class BagUpdateMgr {
  static get ins(): BagUpdateMgr {
    return perRun(BagUpdateMgr);
  }

  /** Listens from now on; a repeated call changes nothing. */
  init(): void {
    MsgCenter.on(MsgType.msg_bag_item_update, this.onBagUpdate, this);
  }

  onBagUpdate(changes: BagUpdateVo): void {
    for (const [event, systems] of BAG_LISTENERS) {
      if (changes.checkSystem(...systems)) MsgCenter.notify(event);
    }
  }
}
