/*
 * Carries the realm's requests to the server and its answers into the Vo. Each answer is stored
 * first, then the red dots are worked out from the Vo, and last an event tells the open views to
 * redraw.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import type { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './YaoLingMiJing.messages';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

declare module '@/layer/classes' {
  interface Classes {
    YaoLingMiJingCtrl: typeof YaoLingMiJingCtrl;
  }
}

/** The realms of the demon spirits: their fights cost stamina, and grow harder spirit by spirit. */
@controller
export class YaoLingMiJingCtrl extends CtrlBase<typeof messages> {
  CS_24201(num: number): void {
    this.sendSocket(NProtoNum.CS_24201, { num });
  }

  CS_24203(id: number): SendResult {
    // The result is handed back because the result view has to know whether its request for the
    // next fight was dropped.
    return this.sendSocket(NProtoNum.CS_24203, { id });
  }

  CS_24205(id: number): void {
    this.sendSocket(NProtoNum.CS_24205, { id });
  }

  CS_24207(id: number): void {
    this.sendSocket(NProtoNum.CS_24207, { id });
  }

  CS_24209(id: number): void {
    this.sendSocket(NProtoNum.CS_24209, { id });
  }

  CS_24211(id: number): void {
    this.sendSocket(NProtoNum.CS_24211, { id });
  }

  SC_24200(message: messages.SC_24200): void {
    const realms = YaoLingMiJingVo.gInst();
    realms.setYaoLingInfo(message);
    realms.upYaoLingMijingSaoDangRed();
    realms.upYaoLingMijingZhanLinRed();
    this.notifyGlobal(MsgType.yaolingmijing_update);
  }

  SC_24202({ remainBuyTimes, power }: Of<typeof messages.SC_24202>): void {
    // Only these two fields are replaced; realms and passes stay as last told. Stamina decides
    // whether a sweep is possible, so that dot is worked out again.
    Object.assign(YaoLingMiJingVo.gInst().yaoLingInfo, { remainBuyTimes, power });
    YaoLingMiJingVo.gInst().upYaoLingMijingSaoDangRed();
    this.notifyGlobal(MsgType.yaolingmijing_update);
  }

  SC_24208({ cardToken }: Of<typeof messages.SC_24208>): void {
    this.#takePass({ cardToken });
  }

  SC_24210({ powerToken }: Of<typeof messages.SC_24210>): void {
    this.#takePass({ powerToken });
  }

  /**
   * Progress isn't part of this message and stays at the last full one. The event is a separate
   * one, so the main view isn't redrawn for a claim.
   */
  #takePass(pass: Partial<messages.SC_24200>): void {
    Object.assign(YaoLingMiJingVo.gInst().yaoLingInfo, pass);
    YaoLingMiJingVo.gInst().upYaoLingMijingZhanLinRed();
    this.notifyGlobal(MsgType.yaolingmijing_zhanlin_update);
  }
}
