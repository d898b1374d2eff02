/*
 * Carries the first days' draws between server and client. The CG methods only send requests and
 * leave the store alone; the SC handlers write the answers into FiveQianChouVo, refresh the red
 * dots where a claim may have changed, and then notify the screens, which read the store again.
 * The order matters, because a notice sent before the store is written would redraw old data. The
 * city icon follows the time left in the state message, and a change of the server's day can only
 * take it away.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { LAST_DAY_OF_FIVE_DRAWS } from '@/core/activity/constants';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { IncubationType } from '../FuHua/IncubationType';
import type * as messages from './FiveQianChou.messages';
import { FiveQianChouVo } from './FiveQianChouVo';
import { showClaimed } from './showClaimed';

const { FiveQianChou } = UIConstEnum;

const store = () => FiveQianChouVo.gInst();

/** Draws in the event of a server's first days. */
@controller
export class FiveQianChouCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.open_day_change, this.#checkDay);
  }

  /** The icon comes back with the event's state. Its screen, which goes with it, outlasts a broken line. */
  override reqDataBeforeEnter(): void {
    // With the screen open the icon stays until the next state message decides about it.
    if (!ViewMgr.gInst().isShowById(FiveQianChou)) CustomActCtrl.gInst().deleteCityIcon(FiveQianChou);
    this.#checkDay();
  }

  CG10221(): void {
    this.sendSocket(NProtoNum.CS_10221);
  }

  CG10223(index: number): void {
    this.sendSocket(NProtoNum.CS_10223, { index });
  }

  CG10225(index: number): void {
    this.sendSocket(NProtoNum.CS_10225, { index });
  }

  CG10227(taskId: number): void {
    this.sendSocket(NProtoNum.CS_10227, { taskId });
  }

  /**
   * The text goes out as typed. Nothing unlocks here: the screens read the unlock flag from the
   * state that SC_10220 stores.
   */
  CG10229(code: string): void {
    this.sendSocket(NProtoNum.CS_10229, { code });
  }

  /**
   * Claims from a past day, so the day goes along with the place, which counts from 1.
   */
  CG10231(day: number, index: number): void {
    this.sendSocket(NProtoNum.CS_10231, { day, index });
  }

  SC_10220(info: messages.SC_10220): void {
    store().setInfo(info);
    store().upRed();
    this.notifyGlobal(MsgType.fiveqianchou_Up);
    // The server sends a remaining time, the icon takes a point in time: 3000 left gives the
    // server's time plus 3000. Zero or less removes the icon.
    const endTime = GlobalCtrl.gInst().serverTime + info.leftTime;
    if (info.leftTime > 0) CustomActCtrl.gInst().addCityIcon({ sysId: FiveQianChou, endTime });
    else CustomActCtrl.gInst().deleteCityIcon(FiveQianChou);
  }

  SC_10222({ lotteryNum, gid }: Of<typeof messages.SC_10222>): void {
    store().setCount(lotteryNum);
    store().addResult(gid);
    // The count and the result are stored before the reveal opens. Phase1 is the lowest kind that
    // isFiveQianchouType counts as a draw rather than a hatching.
    ViewMgr.open(UIConstEnum.fuhuaCard, IncubationType.Phase1);
    store().upRed();
    this.notifyGlobal(MsgType.fiveqianchou_countUp);
    this.notifyGlobal(MsgType.fiveqianchou_Up);
  }

  SC_10224({ index }: Of<typeof messages.SC_10224>): void {
    store().replace(index);
    this.notifyGlobal(MsgType.fiveqianchou_Up);
  }

  SC_10226({ index }: Of<typeof messages.SC_10226>): void {
    store().claim(index);
    // Has to follow the claim, as the red dot is worked out from what the store says can still be
    // claimed.
    store().upRed();
    this.notifyGlobal(MsgType.fiveqianchou_Up);
    showClaimed(store().getCurBaoCunCardList(), index);
  }

  SC_10228({ lotteryNum }: Of<typeof messages.SC_10228>): void {
    // Only the number of draws changes, so the notice is the narrow one that redraws the count and
    // not the whole screen.
    store().setCount(lotteryNum);
    this.notifyGlobal(MsgType.fiveqianchou_countUp);
  }

  /** The phrase was right; the event's new state follows. */
  SC_10230(): void {
    this.notifyGlobal(MsgType.fiveqianchou_Up);
  }

  SC_10232({ day, index }: Of<typeof messages.SC_10232>): void {
    // A day that is not in the list marks nothing, and showClaimed then gets an empty list.
    const past = store()
      .getLishiList()
      .find((one) => one.day === day);
    // A place other than 0 marks the day as claimed: index 3 for day 2 turns its 0 into 3, and
    // upRed no longer counts that day as waiting.
    if (past) past.rewardIndex = index;
    store().upRed();
    this.notifyGlobal(MsgType.fiveqianchou_lishiListUp);
    showClaimed(past?.saveRewardInfo ?? [], index);
  }

  #checkDay(): void {
    // The last day itself still counts as running; only a later one removes the icon. Putting it
    // back is left to SC_10220.
    const isOver = GlobalCtrl.gInst().openDays > CommonUtils.getConstNum(LAST_DAY_OF_FIVE_DRAWS);
    if (isOver) CustomActCtrl.gInst().deleteCityIcon(FiveQianChou);
  }
}
