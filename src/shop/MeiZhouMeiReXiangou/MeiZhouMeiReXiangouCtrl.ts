/*
 * Passes the server's messages about the packs on to the shared data, then refreshes the red dots
 * and tells the listeners. The dots are set before the event goes out. Asking for a free pack
 * changes no count here; that waits for the answer.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './MeiZhouMeiReXiangou.messages';
import { MeiZhouMeiReXiangouVo } from './MeiZhouMeiReXiangouVo';

const GRANTED = 1;

/** Hears how often the player has taken the packs of the week and the month. */
@controller
export class MeiZhouMeiReXiangouCtrl extends CtrlBase<typeof messages> {
  SC_10170(message: messages.SC_10170): void {
    console.log('每周每月SC_10170', message);
    MeiZhouMeiReXiangouVo.gInst().setData(message);
    this.#update();
  }

  /** Takes a free pack. */
  CG10171(giftId: number): void {
    this.sendSocket(NProtoNum.CS_10171, { giftId });
  }

  SC_10172({ result, ...gift }: Of<typeof messages.SC_10172>): void {
    // Without a grant the count stays as it was, but the listeners are told all the same.
    if (result === GRANTED) MeiZhouMeiReXiangouVo.gInst().upDateInfobyId(gift);
    this.#update();
  }

  SC_10174(gift: Of<typeof messages.SC_10174>): void {
    MeiZhouMeiReXiangouVo.gInst().upDateInfobyId(gift);
    this.#update();
  }

  #update(): void {
    MeiZhouMeiReXiangouVo.gInst().upRed();
    this.notifyGlobal(MsgType.meizhoumeiyuexiangou_update);
  }
}
