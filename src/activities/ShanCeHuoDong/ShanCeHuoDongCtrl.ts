/*
 * Keeps the server's latest word on each gift and derives icon, red dot and pop-up from it.
 * Requests change nothing here; the answer does, through the `SC` handlers. Each stores its
 * message first and notifies last, so that a view redrawn by the event reads the new state.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { afterBattle } from '@/core/server/afterBattle';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ReviewState } from './ReviewState';
import type * as messages from './ShanCeHuoDong.messages';
import type { SC_23700, SC_31800 } from './ShanCeHuoDong.messages';

const { ShanCeFanLi_QuDao: REBATE, HaoPingYouLi_QuDao: REVIEW } = UIConstEnum;
const SECOND_STAGE = 1;
/** After so many times the gift is not offered any more. */
const MOST_POP_UPS = 6;

/** Two gifts of the channels: what testers paid comes back, and who reviews the game is thanked. */
@controller
export class ShanCeHuoDongCtrl extends CtrlBase<typeof messages> {
  rebate: SC_31800 | null = null;
  review: SC_23700 | null = null;

  /** Claims the vouchers. */
  CG31801(): void {
    this.sendSocket(NProtoNum.CS_31801);
  }

  /** Claims the gift for the review. */
  CG23701(): void {
    this.sendSocket(NProtoNum.CS_23701);
  }

  CG23703(reward: ReviewState): void {
    // The countdown may end while the line is down, so this report goes by `insistSocket`, where
    // the claims use `sendSocket`.
    this.insistSocket(NProtoNum.CS_23703, { reward });
  }

  SC_31800(message: SC_31800): void {
    this.rebate = message;
    const { stage, recharge, reward, endTime } = message;
    const hasBegun = stage === SECOND_STAGE;
    // In the second stage the dot stays dark, whatever was paid.
    ReddotMgr.setValue(REBATE, isOpen(REBATE) && stage === 0 && recharge > 0 && !reward);
    // During the test the claim ends the offer, afterwards the time does. The last second still
    // counts, as the comparison is strict.
    const isOver = hasBegun ? ServerTime.gInst().serverTime > endTime : reward === 1;
    showIcon(REBATE, !isOver, hasBegun ? endTime : undefined);
    this.notifyGlobal(MsgType.sancefanli_update);
  }

  SC_23700(message: SC_23700): void {
    this.review = message;
    const { open, reward, popNum } = message;
    const isWaiting = reward === ReviewState.Waiting;
    // Opens by itself only for a gift still waiting, and not in the middle of a battle.
    if (open === 1 && isWaiting && isOpen(REVIEW)) afterBattle(() => ViewMgr.open(REVIEW));
    // At 6 the icon is still shown, at 7 it goes.
    showIcon(REVIEW, popNum <= MOST_POP_UPS && reward !== ReviewState.Claimed);
    // A visited page lights the dot because the gift can be claimed. A waiting one does so unless
    // the pop-up was to open by itself.
    const isLit = reward === ReviewState.Visited || (isWaiting && open !== 1);
    ReddotMgr.setValue(REVIEW, isOpen(REVIEW) && isLit);
    this.notifyGlobal(MsgType.haopingyouli_update);
  }
}

const isOpen = (sysId: number) => FuncOpenCtrl.gInst().isOpen(sysId);

function showIcon(sysId: number, isShown: boolean, endTime?: number): void {
  // For a locked system the icon is neither added nor removed.
  if (!isOpen(sysId)) return;
  if (isShown) CustomActCtrl.gInst().addCityIcon({ sysId, endTime });
  else CustomActCtrl.gInst().deleteCityIcon(sysId);
}
