import { CtrlBase } from '@/core/ctrl/CtrlBase';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './YuanShen.messages';

/** What the player can ask for his spirits. `osId` is the row of a spirit's star, `post` a slot of the pet. */
export abstract class YuanShenRequests extends CtrlBase<typeof messages> {
  /** Activates a spirit. */
  CS_10103(osId: number): void {
    this.sendSocket(NProtoNum.CS_10103, { osId });
  }

  /** Raises a star; only what is given for other spirits is named. */
  CS_10105(osId: number, itemStruct: readonly ItemStruct[]): void {
    this.sendSocket(NProtoNum.CS_10105, { osId, itemStruct });
  }

  CS_10107(guid: number, osId: number, post: number): void {
    this.sendSocket(NProtoNum.CS_10107, { guid, osId, post });
  }

  CS_10109(guid: number, osId: number, post: number): void {
    this.sendSocket(NProtoNum.CS_10109, { guid, osId, post });
  }

  CS_10111(guid: number): void {
    this.sendSocket(NProtoNum.CS_10111, { guid });
  }

  CS_10113(guid: number): void {
    this.sendSocket(NProtoNum.CS_10113, { guid });
  }

  /** Takes a spirit from the last pet named and gives it to the first. */
  CS_10115(robGuid: number, osId: number, post: number, beRobGuid: number): void {
    this.sendSocket(NProtoNum.CS_10115, { robGuid, osId, post, beRobGuid });
  }

  /** Raises the library. */
  CS_10117(): void {
    this.sendSocket(NProtoNum.CS_10117);
  }

  /** Activates or raises a resonance. */
  CS_10119(groupId: number): void {
    this.sendSocket(NProtoNum.CS_10119, { groupId });
  }

  /** Offers spirits and materials for the next star of refining. */
  CS_10511(itemStruct: readonly ItemStruct[]): void {
    this.sendSocket(NProtoNum.CS_10511, { itemStruct });
  }

  /** Takes the next star of refining. */
  CS_10513(): void {
    this.sendSocket(NProtoNum.CS_10513);
  }

  /** Breaks through to the next stage of refining. */
  CS_10515(): void {
    this.sendSocket(NProtoNum.CS_10515);
  }

  /** The five requests of a pet for its book slots. */
  CS_10517(guid: number, osId: number, post: number): void {
    this.sendSocket(NProtoNum.CS_10517, { guid, osId, post });
  }

  CS_10519(guid: number, osId: number, post: number): void {
    this.sendSocket(NProtoNum.CS_10519, { guid, osId, post });
  }

  CS_10521(guid: number): void {
    this.sendSocket(NProtoNum.CS_10521, { guid });
  }

  CS_10523(guid: number): void {
    this.sendSocket(NProtoNum.CS_10523, { guid });
  }

  CS_10525(robGuid: number, osId: number, post: number, beRobGuid: number): void {
    this.sendSocket(NProtoNum.CS_10525, { robGuid, osId, post, beRobGuid });
  }
}
