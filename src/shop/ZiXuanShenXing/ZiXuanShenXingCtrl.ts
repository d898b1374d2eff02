/*
 * Carries the event's messages between client and server. The two requests change nothing locally;
 * the state changes when SC_22300 arrives, which replaces the data in the Vo as a whole.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './ZiXuanShenXing.messages';
import type { SC_22300 } from './ZiXuanShenXing.messages';
import { ZiXuanShenXingVo } from './ZiXuanShenXingVo';

/** Chooses the pet whose stars are rewarded, and claims what they bring. */
@controller
export class ZiXuanShenXingCtrl extends CtrlBase<typeof messages> {
  CG22301(qs: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_22301, { qs, cfgId });
  }

  CG22303(qs: number, gid: number): void {
    this.sendSocket(NProtoNum.CS_22303, { qs, gid });
  }

  SC_22300(message: SC_22300): void {
    CommonUtils.print({ title: '自选升星', arg: message });
    // The red dot's test and the listeners of the update read the Vo, so the message has to be
    // stored before either runs.
    ZiXuanShenXingVo.gInst().setData(message);
    ZiXuanShenXingVo.gInst().upRed();
    this.notifyGlobal(MsgType.zixuanshengxing_update);
  }
}
