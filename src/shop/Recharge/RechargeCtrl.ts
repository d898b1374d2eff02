import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { NProtoNum } from '@/protocol/NProtoNum';

/** Asks what the player has bought so far; the role's controller takes the answer. */
export class RechargeCtrl extends CtrlBase {
  CS_137(): void {
    this.sendSocket(NProtoNum.CS_137);
  }
}
