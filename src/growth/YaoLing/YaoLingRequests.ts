import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './YaoLing.messages';

/** What the player can ask for his demon spirits. */
export abstract class YaoLingRequests extends CtrlBase<typeof messages> {
  /** Activates a spirit, or takes its next step to a star. */
  CS_23901(id: number): void {
    this.sendSocket(NProtoNum.CS_23901, { id });
  }

  /** Raises its level. */
  CS_23903(id: number): void {
    this.sendSocket(NProtoNum.CS_23903, { id });
  }

  /** Keeps a talent from refines with 1, gives it free with 0. */
  CS_23905(id: number, pos: number, lock: number): void {
    this.sendSocket(NProtoNum.CS_23905, { id, pos, lock });
  }

  /** Rolls the free talents anew. */
  CS_23907(id: number, type: number): void {
    this.sendSocket(NProtoNum.CS_23907, { id, type });
  }

  /** Takes a free gift of the ladder. */
  CS_23909(id: number): void {
    this.sendSocket(NProtoNum.CS_23909, { id });
  }

  /** Asks what all spirits add up to. */
  CS_23911(): void {
    this.sendSocket(NProtoNum.CS_23911);
  }

  /** Buys the material of advanced refines. */
  CS_23913(num: number): void {
    this.sendSocket(NProtoNum.CS_23913, { num });
  }
}
