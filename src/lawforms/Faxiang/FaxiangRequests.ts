import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './Faxiang.messages';

/** What the player can ask for his law forms. */
export abstract class FaxiangRequests extends CtrlBase<typeof messages> {
  /** Activates a law form. */
  CS_10401(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10401, { lawFormId });
  }

  /** Raises its level. */
  CS_10403(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10403, { lawFormId });
  }

  /** Raises its star. */
  CS_10405(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10405, { lawFormId });
  }

  /** Awakens it a step further. */
  CS_10407(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10407, { lawFormId });
  }

  /** Registers it in the pictorial. */
  CS_10409(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10409, { lawFormId });
  }

  /** Lets a pet assist it. */
  CS_10411(lawFormId: number, guid: number, pos: number): void {
    this.sendSocket(NProtoNum.CS_10411, { lawFormId, guid, pos });
  }

  /** Puts a rune into a slot. */
  CS_10413(lawFormId: number, itemId: number, pos: number): void {
    this.sendSocket(NProtoNum.CS_10413, { lawFormId, itemId, pos });
  }

  /** Fills all slots. */
  CS_10415(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10415, { lawFormId });
  }

  /** Empties them. */
  CS_10417(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10417, { lawFormId });
  }

  /** Makes runes out of lesser ones. */
  CS_10419(lawFormId: number, itemId: number, pos: number, num: number): void {
    this.sendSocket(NProtoNum.CS_10419, { lawFormId, itemId, pos, num });
  }

  /** Makes all that can be made. */
  CS_10421(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10421, { lawFormId });
  }

  /** Asks what all that was done for it adds up to. */
  CS_10423(lawFormId: number): void {
    this.sendSocket(NProtoNum.CS_10423, { lawFormId });
  }

  /** Chooses the grand prize of the board. */
  CS_10451(selectId: number): void {
    this.sendSocket(NProtoNum.CS_10451, { selectId });
  }

  /** Draws a prize. */
  CS_10453(): void {
    this.sendSocket(NProtoNum.CS_10453);
  }

  /** Takes a pack that costs no money. */
  CS_10455(giftId: number): void {
    this.sendSocket(NProtoNum.CS_10455, { giftId });
  }
}
