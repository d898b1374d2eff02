/*
 * Stores the cards the server sends, sets the red dot from them and tells the views, and sends
 * claims back.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { ServerTime } from '@/core/time/ServerTime';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './YueKa.messages';
import type { MonthCardStruct } from './YueKa.messages';

/** Keeps the two monthly cards. */
@controller
export class YueKaCtrl extends CtrlBase<typeof messages> {
  /**
   * By card id; empty until the first message, so readers must allow for a missing card.
   */
  readonly cardData = new Map<number, MonthCardStruct>();

  SC_31200({ cards }: Of<typeof messages.SC_31200>): void {
    for (const card of cards) this.cardData.set(card.id, card);
    // The clock is read when the function is called, so an ended card no longer counts.
    ReddotMgr.setValue(UIConstEnum.yue_ka, () => {
      const { serverTime } = ServerTime.gInst();
      return [...this.cardData.values()].some(({ endTime, reward }) => endTime > serverTime && !reward);
    });
    // Comes last, so that views redraw from the new cards.
    this.notifyGlobal(MsgType.yueka_update);
  }

  CS_31201(id: number): void {
    this.sendSocket(NProtoNum.CS_31201, { id });
  }
}
