/*
 * Connects the ranking's messages with its data and view. An answer is first stored in the Vo and
 * then announced, so that whoever listens redraws from the new values. Both answers raise the same
 * event, so a change of privacy redraws as a new page does.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './ChongZhiPaiHang.messages';
import { ChongZhiPaiHangVo } from './ChongZhiPaiHangVo';

/** Asks for the ranking of payments, page by page. */
@controller
export class ChongZhiPaiHangCtrl extends CtrlBase<typeof messages> {
  SC_31302(message: messages.SC_31302): void {
    console.log('收到充值排行数据', message);
    ChongZhiPaiHangVo.gInst().setData(message);
    this.notifyGlobal(MsgType.chongzhi_paihangbang_update);
  }

  SC_31304({ hide }: Of<typeof messages.SC_31304>): void {
    ChongZhiPaiHangVo.gInst().getHideState = hide;
    this.notifyGlobal(MsgType.chongzhi_paihangbang_update);
  }

  CG31301(page: number): void {
    this.sendSocket(NProtoNum.CS_31301, { page });
  }

  /** Hides the player with 1. */
  CG31303(hide: number): void {
    this.sendSocket(NProtoNum.CS_31303, { hide });
  }
}
