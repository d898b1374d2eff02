import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import type * as messages from './ZongZuYuanZhu.messages';
import type { AssistData } from './ZongZuYuanZhu.messages';
import { ZongzuYuanZhuVo } from './ZongzuYuanZhuVo';

/** Members of a guild help each other to get what they need. */
@controller
export class ZongzuYuanZhuCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.zongzu_update, this.#updateDots);
    this.onGlobal(MsgType.open_day_change, this.#beginDay);
  }

  /** The answer to the latest help may have been lost with the line. */
  override reqDataBeforeEnter(): void {
    ZongzuYuanZhuVo.gInst().isYuanzhu = false;
  }

  /** Asks for two resources. */
  CG30081(ids: readonly number[]): void {
    this.sendSocket(NProtoNum.CS_30081, { ids });
  }

  /** Asks who needs aid. */
  CG30083(): void {
    this.sendSocket(NProtoNum.CS_30083);
  }

  /** Helps a member. */
  CG30085(memberId: number): void {
    ZongzuYuanZhuVo.gInst().isYuanzhu = true;
    this.sendSocket(NProtoNum.CS_30085, { memberId });
  }

  /** Takes what the player has asked for. */
  CG30087(): void {
    this.sendSocket(NProtoNum.CS_30087);
  }

  SC_30080({ assistData }: Of<typeof messages.SC_30080>): void {
    const aid = ZongzuYuanZhuVo.gInst();
    if (assistData) aid.setInfo(assistData);
    aid.yuanzuKeLingquRed();
    this.notifyGlobal(MsgType.zongzu_Yuanzhu_update);
    aid.isYuanzhu = false;
  }

  SC_30082({ assistData }: Of<typeof messages.SC_30082>): void {
    const aid = ZongzuYuanZhuVo.gInst();
    if (assistData) aid.setInfo(assistData);
    aid.yuanzuCountRed();
  }

  SC_30084({ assistData }: Of<typeof messages.SC_30084>): void {
    if (!assistData.length) ZongzuYuanZhuVo.gInst().yuanzuMap.clear();
    this.#take(assistData);
  }

  SC_30086(message: Of<typeof messages.SC_30086>): void {
    ZongzuYuanZhuVo.gInst().upMemberattr(message);
    this.notifyGlobal(MsgType.zongzu_Yuanzhu_OherPlayerupdate);
  }

  /** Maybe of the help that was sent. */
  SC_250(): void {
    ZongzuYuanZhuVo.gInst().isYuanzhu = false;
  }

  SC_30088({ assistData }: Of<typeof messages.SC_30088>): void {
    this.#take(assistData ? [assistData] : []);
  }

  #take(records: readonly AssistData[]): void {
    for (const record of records) ZongzuYuanZhuVo.gInst().setInfo(record);
    this.#updateDots();
    this.notifyGlobal(MsgType.zongzu_Yuanzhu_update);
  }

  #updateDots(): void {
    ZongzuYuanZhuVo.gInst().upYuanzuRed();
  }

  /** Today's requests may have come already. */
  #beginDay(): void {
    if (ZongzuYuanZhuVo.gInst().beginDay() && ZongZuBaseCtrl.gInst().myData) this.CG30083();
    this.#updateDots();
  }
}
