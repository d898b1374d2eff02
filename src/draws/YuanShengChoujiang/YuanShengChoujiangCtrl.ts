/*
 * Carries the messages of the spirit draw between socket and store. Requests go out as they are
 * given; an answer is first written to the store, then the red dots follow where they are
 * concerned, and the event comes last. Listeners read from the store, so an event sent earlier
 * would make them draw old values.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { DrawCount } from '../wishes/requestDraw';
import type * as messages from './YuanShengChoujiang.messages';
import { type Wish, YuanShengChoujiangVo } from './YuanShengChoujiangVo';

const TAKEN = 1;

/** Draws spirits, with a wish. */
@controller
export class YuanShengChoujiangCtrl extends CtrlBase<typeof messages> {
  CS_10191(selectIndex: Wish, itemId: readonly number[]): void {
    this.sendSocket(NProtoNum.CS_10191, { selectIndex, itemId });
  }

  CS_10193(type: DrawCount): void {
    this.sendSocket(NProtoNum.CS_10193, { type });
  }

  CS_10195(giftId: number): void {
    this.sendSocket(NProtoNum.CS_10195, { giftId });
  }

  SC_10190(message: Of<typeof messages.SC_10190>): void {
    // This message replaces all that is stored, while the later ones change single fields or pack
    // counts.
    YuanShengChoujiangVo.gInst().initData(message);
    YuanShengChoujiangVo.gInst().upRed();
    this.notifyGlobal(MsgType.yuanshenbaojianInfo_update);
  }

  SC_10192({ selectIndex, itemId }: Of<typeof messages.SC_10192>): void {
    // The fields are named one by one, so that nothing else in the message reaches the stored
    // info.
    this.#change({ selectIndex, itemId });
    this.notifyGlobal(MsgType.yuanshenbaojianchoose_update);
  }

  SC_10194({ freeNum, selectProgress, goal, nomalProgress }: Of<typeof messages.SC_10194>): void {
    this.#change({ freeNum, selectProgress, goal, nomalProgress });
    YuanShengChoujiangVo.gInst().mianfecishuRed();
    this.notifyGlobal(MsgType.yuanshenbaojianchoujiang_complete);
  }

  SC_10196({ result, giftId, buyNum }: Of<typeof messages.SC_10196>): void {
    // The count is taken over just for a result of TAKEN. The dot and the event follow in either
    // case, so the pack window is drawn again after a refusal too.
    if (result === TAKEN) YuanShengChoujiangVo.gInst().uplibaoData(giftId, buyNum);
    this.#followPacks();
  }

  SC_10198({ giftId, buyNum }: Of<typeof messages.SC_10198>): void {
    YuanShengChoujiangVo.gInst().uplibaoData(giftId, buyNum);
    this.#followPacks();
  }

  #change(fields: Partial<Of<typeof messages.SC_10190>>): void {
    // Changes the stored object in place. Before the first SC_10190 there is none, and the fields
    // go into an object that is thrown away.
    Object.assign(YuanShengChoujiangVo.gInst().yuanshengChoujiangInfo ?? {}, fields);
  }

  #followPacks(): void {
    YuanShengChoujiangVo.gInst().mianfeilibaoRed();
    this.notifyGlobal(MsgType.yuanshenbaojianGoumai_update);
  }
}
