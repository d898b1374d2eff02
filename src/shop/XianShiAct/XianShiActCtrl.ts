import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import type * as messages from './XianShiAct.messages';

/** Packs that are for sale until their event ends. */
@controller
export class XianShiActCtrl extends CtrlBase<typeof messages> {
  qs = 0;
  endTime = 0;
  /** How often each pack was bought, those of former periods too. */
  zhigouData: Record<number, number> = {};

  SC_10160({ qs, endTime, giftInfo }: Of<typeof messages.SC_10160>): void {
    this.qs = qs;
    this.endTime = endTime;
    for (const { id, buyNum } of giftInfo) this.zhigouData[id] = buyNum;
    this.notifyGlobal(MsgType.xianshi_zhigou);
  }

  SC_10162({ id, buyNum }: Of<typeof messages.SC_10162>): void {
    this.zhigouData[id] = buyNum;
    this.notifyGlobal(MsgType.xianshi_zhigou);
  }
}
