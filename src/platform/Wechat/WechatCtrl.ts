import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './Wechat.messages';

/** Tells the game server what the player may be notified of. */
@controller
export class WechatCtrl extends CtrlBase<typeof messages> {
  CS_22501(type: number, msgIds: readonly string[]): void {
    this.sendSocket(NProtoNum.CS_22501, { type, msgIds: [...msgIds] });
  }
}
