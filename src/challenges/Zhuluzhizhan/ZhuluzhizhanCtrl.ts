/*
 * Sends the player's requests for the war and takes in the zone's answers. Answers are written to
 * the shared ZhuluzhizhanVo, then the badges are worked out from it, and any event is raised last,
 * so that views which redraw on it find the new state.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './Zhuluzhizhan.messages';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

declare module '@/layer/classes' {
  interface Classes {
    ZhuluzhizhanCtrl: typeof ZhuluzhizhanCtrl;
  }
}

/** The Zhuolu war: chapters of stages with three star conditions each. */
@controller
export class ZhuluzhizhanCtrl extends CtrlBase<typeof messages> {
  /** Challenges a stage. */
  CG30301(id: number): void {
    this.sendSocket(NProtoNum.CS_30301, { id });
  }

  /** Collects a star box. */
  CG30303(id: number): void {
    this.sendSocket(NProtoNum.CS_30303, { id });
  }

  /** Collects the daily reward. */
  CG30305(id: number): void {
    this.sendSocket(NProtoNum.CS_30305, { id });
  }

  /**
   * The whole state at once, as opposed to the answers below, which change one part of it. It
   * raises no event here.
   */
  SC_30300(message: messages.SC_30300): void {
    ZhuluzhizhanVo.gInst().setZhuoLuzhizhanInfo(message);
    ZhuluzhizhanVo.gInst().upZhuluzhizhanRed();
  }

  /**
   * The message names the boxes just opened, not all that were ever taken.
   */
  SC_30304({ rewards }: Of<typeof messages.SC_30304>): void {
    ZhuluzhizhanVo.gInst().collectBoxes(rewards);
    ZhuluzhizhanVo.gInst().upZhuluzhizhanRed();
    this.notifyGlobal(MsgType.zhuoluzhizhanBoxReward_update);
  }

  /**
   * The answer carries nothing, so the flag is set here. ZhuluzhizhanRewardPreView compares it
   * with 1 to show the tier as collected.
   */
  SC_30306(): void {
    ZhuluzhizhanVo.gInst().ZhuoluzhizhanInfo.dayRewarded = 1;
    ZhuluzhizhanVo.gInst().upmeireRewardRed();
    this.notifyGlobal(MsgType.zhuoluzhizhanMeireReward_update);
  }

  /**
   * Without passData no stage is changed, but the badges are still refreshed and the event raised.
   */
  SC_30308({ passData }: Of<typeof messages.SC_30308>): void {
    if (passData) ZhuluzhizhanVo.gInst().upDangeGuankaInfo(passData);
    ZhuluzhizhanVo.gInst().upZhuluzhizhanRed();
    this.notifyGlobal(MsgType.zhuoluzhizhanInfo_update);
  }
}
