/*
 * Carries the draw's requests to the server and its answers into the shared Vo. Requests change
 * nothing locally; only an answer does. Each answer is stored before listeners are notified, so
 * screens that redraw on the event read the new values.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { DrawCount } from '../wishes/requestDraw';
import type * as messages from './FaBaoChouJiang.messages';
import { FaBaoChouJiangVo } from './FaBaoChouJiangVo';

/** Draws artefacts, with a wish. */
@controller
export class FaBaoChouJiangCtrl extends CtrlBase<typeof messages> {
  CS_10351(weaponId: number): void {
    this.sendSocket(NProtoNum.CS_10351, { weaponId });
  }

  CS_10353(opType: DrawCount): void {
    this.sendSocket(NProtoNum.CS_10353, { opType });
  }

  CS_10355(giftId: number): void {
    this.sendSocket(NProtoNum.CS_10355, { giftId });
  }

  SC_10350(message: Of<typeof messages.SC_10350>): void {
    FaBaoChouJiangVo.gInst().initData(message);
    // Needs the data stored just above.
    FaBaoChouJiangVo.gInst().upRed();
    this.notifyGlobal(MsgType.fabaochoujiangInfo_update);
  }

  SC_10352({ weaponId }: Of<typeof messages.SC_10352>): void {
    this.#change({ wishWeaPonId: weaponId });
    this.notifyGlobal(MsgType.fabaochoujiangchoose_update);
  }

  SC_10354({ freeNum, progress }: Of<typeof messages.SC_10354>): void {
    // Leaves the wish as it was, since the answer brings only the free draws and the progress.
    this.#change({ freeNum, progress });
    FaBaoChouJiangVo.gInst().mianfecishuRed();
    this.notifyGlobal(MsgType.fabaochoujiang_complete);
  }

  SC_10356({ giftId, buyNum }: Of<typeof messages.SC_10356>): void {
    FaBaoChouJiangVo.gInst().uplibaoData(giftId, buyNum);
    FaBaoChouJiangVo.gInst().mianfeilibaoRed();
    this.notifyGlobal(MsgType.fabaochoujiangGoumai_update);
  }

  /**
   * Overwrites just the given fields of the stored message. Before the first SC_10350 there may be
   * none, and the fields then go into an object that is thrown away.
   */
  #change(fields: Partial<Of<typeof messages.SC_10350>>): void {
    Object.assign(FaBaoChouJiangVo.gInst().fabaoChoujiangInfo ?? {}, fields);
  }
}
