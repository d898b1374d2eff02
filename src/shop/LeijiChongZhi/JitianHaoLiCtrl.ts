/*
 * Keeps the client's copy of the recharge days in step with the zone. SC_10150 replaces the whole
 * state, while the two smaller messages change the stored one in place. After each of them the red
 * dot is worked out again and the page is told to redraw.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './JitianHaoLi.messages';
import { JitianHaoLiVo } from './JitianHaoLiVo';

const GRANTED = 1;

/** Hears of the days on which the player has recharged. */
@controller
export class JitianHaoLiCtrl extends CtrlBase<typeof messages> {
  SC_10150(message: messages.SC_10150): void {
    console.log('积天豪礼SC_10150', message);
    JitianHaoLiVo.gInst().info = message;
    this.#update();
  }

  SC_10152(message: Of<typeof messages.SC_10152>): void {
    console.log('积天豪礼SC_10152', message);
    // A refused claim leaves the list as it is. Before the first SC_10150 there is no list, and
    // the id is dropped.
    if (message.result === GRANTED) JitianHaoLiVo.gInst().info?.idList.push(message.id);
    this.#update();
  }

  SC_10154(message: Of<typeof messages.SC_10154>): void {
    console.log('积天豪礼SC_10154', message);
    const { info } = JitianHaoLiVo.gInst();
    // The message brings the total, so it replaces the old number and is not added to it.
    if (info) info.rechargeDays = message.rechargeDays;
    this.#update();
  }

  /** Claims a reward. */
  CG10151(id: number): void {
    this.sendSocket(NProtoNum.CS_10151, { id });
  }

  /**
   * Runs after the state has changed, because the dot and the page both read it from
   * JitianHaoLiVo.
   */
  #update(): void {
    JitianHaoLiVo.gInst().upRed();
    this.notifyGlobal(MsgType.jitianhaoli_update);
  }
}
