/*
 * Sends the draw requests of two events and puts the server's answers into the one store that both
 * share. The CG methods change nothing themselves; state changes when an SC handler runs. The
 * handlers write the store before they tell the screens through global messages, because the main
 * screen redraws itself from the store.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { IncubationType } from '../FuHua/IncubationType';
import { showClaimed } from './showClaimed';
import type * as messages from './TianMingQianChou.messages';
import { TianMingQianChouVo } from './TianMingQianChouVo';

const store = () => TianMingQianChouVo.gInst();

/** Draws in the events that the server announces. */
@controller
export class TianMingQianChouCtrl extends CtrlBase<typeof messages> {
  CG22801(actId: number): void {
    this.sendSocket(NProtoNum.CS_22801, { actId });
  }

  CG22803(actId: number, index: number): void {
    this.sendSocket(NProtoNum.CS_22803, { actId, index });
  }

  CG22805(actId: number, index: number): void {
    this.sendSocket(NProtoNum.CS_22805, { actId, index });
  }

  CG22807(actId: number, taskId: number): void {
    this.sendSocket(NProtoNum.CS_22807, { actId, taskId });
  }

  SC_22800(info: messages.SC_22800): void {
    store().setInfo(info);
    // The red dots are worked out from the stored info, so this has to follow setInfo.
    store().upRed(info.actId);
    this.notifyGlobal(MsgType.tianmingqianchou_Up);
  }

  SC_22802({ actId, lotteryNum, gid }: Of<typeof messages.SC_22802>): void {
    const { Tianmingqianchou, Fuyunqianchou } = IncubationType;
    store().setCount(lotteryNum, actId);
    store().addResult(gid, actId);
    // An id other than TianMingQianChou counts as the second event here.
    ViewMgr.open(
      UIConstEnum.fuhuaCard,
      actId === UIConstEnum.TianMingQianChou ? Tianmingqianchou : Fuyunqianchou,
    );
    store().upRed(actId);
    // The count message redraws the main screen's count alone; the next one redraws the whole
    // screen.
    this.notifyGlobal(MsgType.tianmingqianchou_countUp);
    this.notifyGlobal(MsgType.tianmingqianchou_Up);
  }

  SC_22804({ actId, index }: Of<typeof messages.SC_22804>): void {
    store().replace(index, actId);
    this.notifyGlobal(MsgType.tianmingqianchou_Up);
  }

  SC_22806({ actId, index }: Of<typeof messages.SC_22806>): void {
    store().claim(index, actId);
    store().upRed(actId);
    this.notifyGlobal(MsgType.tianmingqianchou_Up);
    // The message carries an index only, so the pets are looked up among the event's saved
    // results.
    showClaimed(store().getCurBaoCunCardList(actId), index);
  }

  SC_22808({ actId, lotteryNum }: Of<typeof messages.SC_22808>): void {
    store().setCount(lotteryNum, actId);
    this.notifyGlobal(MsgType.tianmingqianchou_countUp);
  }
}
