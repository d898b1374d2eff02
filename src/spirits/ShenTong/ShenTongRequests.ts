import { CtrlBase } from '@/core/ctrl/CtrlBase';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './ShenTong.messages';

/** What the player can ask for his divine abilities. */
export abstract class ShenTongRequests extends CtrlBase<typeof messages> {
  /** Activates a unit or raises its star, with the fragments that were picked for it. */
  CS_31901(id: number, unitId: number, cost: readonly ItemStruct[]): void {
    this.sendSocket(NProtoNum.CS_31901, { id, unitId, cost });
  }

  /** Gives an ability to a pet, in the first or the second place. */
  CS_31905(id: number, index: number, generalId: number): void {
    this.sendSocket(NProtoNum.CS_31905, { id, index, generalId });
  }

  /** Wishes for a prize. */
  CS_31907(wishId: number): void {
    this.sendSocket(NProtoNum.CS_31907, { wishId });
  }

  CS_31911(type: messages.Pool, count: number): void {
    this.sendSocket(NProtoNum.CS_31911, { type, count });
  }

  /** Buys packs of draw items. */
  CS_31913(buyCount: number): void {
    this.sendSocket(NProtoNum.CS_31913, { buyCount });
  }

  /** Takes a pack that costs no money. */
  CS_31915(giftId: number): void {
    this.sendSocket(NProtoNum.CS_31915, { giftId });
  }
}
