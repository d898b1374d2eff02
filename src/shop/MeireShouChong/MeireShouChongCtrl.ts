/*
 * Stores what the server tells of the day's payments and claims, then refreshes the dot, the city
 * icon and the popup. Claiming only sends a request; the change shows when the next message comes.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './MeireShouChong.messages';
import type { SC_22400 } from './MeireShouChong.messages';
import { MeireShouChongVo } from './MeireShouChongVo';

/** Hears what the day's payments bring. */
@controller
export class MeireShouChongCtrl extends CtrlBase<typeof messages> {
  SC_22400(message: SC_22400): void {
    const offer = MeireShouChongVo.gInst();
    // The data goes in first, because the dot and the icon are worked out from it.
    offer.setData(message);
    offer.upRed();
    // The day may be told after it.
    Requests.gInst().whenAnswered(() => offer.upSystemRukou());
    this.notifyGlobal(MsgType.meireShouchong_update);
  }

  /** Claims a reward. */
  CG22401(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_22401, { cfgId });
  }
}
