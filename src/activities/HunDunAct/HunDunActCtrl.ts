/*
 * Holds the client's state of the event and talks to the server about it. The CS_ methods send
 * requests with the period `qs`; the SC_ methods take the answers, and most store them in public
 * fields and then send out `hundunAct_update` through `#tell`. The controller listens to that
 * message itself, and `checkActNot` works out the red dots from the stored answers, the tables and
 * the tasks. SC_23518 and SC_23558 go other ways: one opens a view, the other sends a message of
 * its own. Short answers such as SC_23502 patch a full one, which has to come first.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests, type SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { afterBattle } from '@/core/server/afterBattle';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './HunDunAct.messages';
import { POINTS } from './items';

/**
 * Merges the class into the shared `Classes` interface for the type checker; it adds nothing at
 * run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    HunDunActCtrl: typeof HunDunActCtrl;
  }
}

const { hunduan_act, hundun_zhaohuan, hundun_task, hundun_trial, hundun_zhanling, hundun_libao } =
  UIConstEnum;
const { hunduan_act1, hunduan_act2, hunduan_act3, hunduan_act4, hunduan_act5 } = UIConstEnum;
const { hundun_trial_record, hundun_zhaohuan_tips } = UIConstEnum;
const ENTRIES = [hunduan_act1, hunduan_act2, hunduan_act3, hunduan_act4, hunduan_act5];
const MEMBERS = [hundun_zhaohuan, hundun_task, hundun_trial, hundun_zhanling, hundun_libao];

/**
 * The rankings are laid out for this many places, taken or not.
 */
const PLACES = 100;

const isOpen = (system: UIConstEnum) => FuncOpenCtrl.gInst().isOpen(system);

/** Keeps the event of the chaos pets: its recruiting, trial, tasks, pass, gifts and offer. */
@controller
export class HunDunActCtrl extends CtrlBase<typeof messages> {
  /** The recruiting. */
  data23550: messages.SC_23550 | undefined;
  /** The pass. */
  data23552: messages.SC_23552 | undefined;
  /** The trial. */
  data23556: messages.SC_23556 | undefined;
  /**
   * The offer; its arrival is told by `hundunAct_ZhiGou_update`, so it doesn't set off
   * `checkActNot`.
   */
  hundunzhigouInfo: messages.SC_23558 | undefined;
  /** How often each gift was taken. */
  readonly giftMap = new Map<number, number>();

  /** Who has drawn most, by place; the player's own place, 0 without one, and his draws. */
  zmRankMap = new Map<number, messages.ChaosRankStrut>();
  zmMyRank = 0;
  zmNum = 0;
  /** The same by damage. */
  trialRankMap = new Map<number, messages.ChaosRankStrut>();
  trialMyRank = 0;
  trialDmg = 0;

  /** The event may still be praised today. */
  isFirstOpen = true;
  /**
   * The open day on which the praise was last shown, 0 until then.
   */
  #praisedOn = 0;

  override regNetLit(): void {
    super.regNetLit();
    // `#tell` ends up here too, so the handlers of answers needn't call `checkActNot` themselves.
    this.onGlobal(MsgType.hundunAct_update, this.checkActNot);
    this.onGlobal(MsgType.update_role_attribute, this.updateRoleAttribute);
    this.onGlobal(MsgType.task_SC_30200, this.updateTask);
    this.onGlobal(MsgType.open_day_change, this.changeOpenDay);
    const dots = ReddotMgr.gInst();
    // Two levels of dots: the five members are given to `hunduan_act`, and that one to each of the
    // five entries.
    dots.initKey(hunduan_act, MEMBERS);
    for (const entry of ENTRIES) dots.initKey(entry, [hunduan_act]);
  }

  CS_23501(qs: number, type: number): void {
    this.sendSocket(NProtoNum.CS_23501, { qs, type });
  }

  CS_23503(qs: number, selectId: number): void {
    this.sendSocket(NProtoNum.CS_23503, { qs, selectId });
  }

  CS_23505(qs: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23505, { qs, id });
  }

  CS_23507(qs: number, type: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23507, { qs, type, id });
  }

  CS_23509(qs: number): void {
    this.sendSocket(NProtoNum.CS_23509, { qs });
  }

  /**
   * The period comes from the stored trial, so nothing is sent until SC_23556 has arrived.
   */
  CS_23511(): void {
    if (this.data23556) this.sendSocket(NProtoNum.CS_23511, { qs: this.data23556.qs });
  }

  CS_23513(qs: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23513, { qs, id });
  }

  CS_23515(qs: number): void {
    this.sendSocket(NProtoNum.CS_23515, { qs });
  }

  CS_23517(qs: number): void {
    this.sendSocket(NProtoNum.CS_23517, { qs });
  }

  CS_23519(qs: number, num: number): void {
    this.sendSocket(NProtoNum.CS_23519, { qs, num });
  }

  /**
   * Alone among the requests it hands back the result of sending.
   */
  CS_23521(qs: number, reportId: number, type: number): SendResult {
    return this.sendSocket(NProtoNum.CS_23521, { qs, reportId, type });
  }

  SC_23550(message: messages.SC_23550): void {
    this.data23550 = message;
    this.#tell();
    // The day may be told after it.
    Requests.gInst().whenAnswered(() => afterBattle(this.#praise));
  }

  /**
   * Changes only `next` in the stored recruiting; without one there is nothing to patch, and the
   * answer is dropped.
   */
  SC_23502({ next }: Of<typeof messages.SC_23502>): void {
    if (!this.data23550) return;
    this.data23550.next = next;
    this.#tell();
  }

  SC_23504({ selectId }: Of<typeof messages.SC_23504>): void {
    if (!this.data23550) return;
    this.data23550.selectId = selectId;
    this.#tell();
  }

  SC_23552(message: messages.SC_23552): void {
    this.data23552 = message;
    this.#tell();
  }

  SC_23554({ giftList }: Of<typeof messages.SC_23554>): void {
    // The answer replaces the counts as a whole: a gift missing from the new list must fall back
    // to 0 taken.
    this.giftMap.clear();
    for (const { key, value } of giftList) this.giftMap.set(key, value);
    this.#tell();
  }

  SC_23556(message: messages.SC_23556): void {
    this.data23556 = message;
    this.#tell();
  }

  /**
   * Only the claimed milestones change; `totalHurt` stays, and `#lightTrial` weighs both anew.
   */
  SC_23514({ rewardList }: Of<typeof messages.SC_23514>): void {
    if (!this.data23556) return;
    this.data23556.rewardList = rewardList;
    this.#tell();
  }

  /**
   * List, own place and own draws are set before `#tell`, since the ranking view redraws from all
   * three at once.
   */
  SC_23510({ rankList, rank, cs }: Of<typeof messages.SC_23510>): void {
    this.zmRankMap = byPlace(rankList);
    this.zmMyRank = rank;
    this.zmNum = cs;
    this.#tell();
  }

  SC_23516({ rankList, rank, hort }: Of<typeof messages.SC_23516>): void {
    this.trialRankMap = byPlace(rankList);
    this.trialMyRank = rank;
    this.trialDmg = hort;
    this.#tell();
  }

  SC_23518(message: messages.SC_23518): void {
    ViewMgr.open(hundun_trial_record, message);
  }

  SC_23558(message: messages.SC_23558): void {
    this.hundunzhigouInfo = message;
    this.notifyGlobal(MsgType.hundunAct_ZhiGou_update);
  }

  #tell(): void {
    this.notifyGlobal(MsgType.hundunAct_update);
  }

  /** Once a day, unless the player has had enough of it. */
  readonly #praise = () => {
    // A day stored here mutes the praise for that day alone: muted on open day 12, it stays away
    // while `openDays` is 12 and may open again on 13.
    const mutedDay = MainManager.gInst().saveDataManager.getNumber(LOCAL_STORE_KEY.hunduan_zhaohuan_tip);
    if (!this.isFirstOpen || mutedDay === GlobalCtrl.gInst().openDays || !isOpen(hundun_zhaohuan_tips))
      return;
    // Set before the view opens, so that another SC_23550 on the same day stops at the check
    // above.
    this.isFirstOpen = false;
    this.#praisedOn = GlobalCtrl.gInst().openDays;
    ViewMgr.open(hundun_zhaohuan_tips);
  };

  /** Each login tells the day, too. */
  changeOpenDay(): void {
    // After showing on day 5, a repeated message for day 5 compares 5 with 5 and keeps the flag
    // false; day 6 makes it true again.
    this.isFirstOpen = this.#praisedOn !== GlobalCtrl.gInst().openDays;
  }

  /**
   * The steps of the pass are measured in these points. `in` looks at the key, so a change counts
   * whatever the new value is.
   */
  updateRoleAttribute(changed?: Readonly<Record<string, string>>): void {
    if (changed && POINTS in changed) this.checkActNot();
  }

  updateTask({ sysId }: { readonly sysId: number }): void {
    if (sysId === hundun_task) this.checkActNot();
  }

  /** Before any screen hears of a change: some read their dots. */
  checkActNot(): void {
    if (this.data23550 && isOpen(hundun_zhaohuan)) this.#lightRecruiting(this.data23550);
    // Gifts and tasks have no stored period, so `lightRunning` takes it from the running activity;
    // the other members carry theirs in the stored answer.
    if (isOpen(hundun_libao)) lightRunning(hundun_libao, (period) => this.#hasFreeGift(period));
    if (isOpen(hundun_task)) lightRunning(hundun_task, hasTaskDone);
    if (this.data23556) this.#lightTrial(this.data23556);
    if (this.data23552 && isOpen(hundun_zhanling)) this.#lightPass(this.data23552);
  }

  #lightRecruiting({ qs }: messages.SC_23550): void {
    // A period without a row leaves `sldj` undefined; the dot then goes out without asking
    // `canPay`.
    const { sldj } = Config.hdzh_258[qs] ?? {};
    light(hundun_zhaohuan, qs, sldj !== undefined && CommonUtils.canPay(sldj));
  }

  /**
   * A gift counts as free when `reduce` is empty and `charge` isn't above 0. With `time` 2 and one
   * taken, 1 < 2 still lights the dot; with two taken it doesn't. A gift not in `giftMap` counts
   * as 0 taken.
   */
  #hasFreeGift(period: number): boolean {
    return this.getGiftCfgData(period).some(
      ({ ID, reduce, charge, time }) => !reduce.length && charge <= 0 && (this.giftMap.get(ID) ?? 0) < time,
    );
  }

  /** It lights until the first damage is done, and while a milestone waits. */
  #lightTrial({ qs, totalHurt, rewardList }: messages.SC_23556): void {
    // With `totalHurt` 500, a milestone with `shz` 500 waits until its ID is in `rewardList`; one
    // with 501 doesn't wait yet.
    const isWaiting = ({ ID, shz }: Row<'hdslmb_258'>) => shz <= totalHurt && !rewardList.includes(ID);
    light(hundun_trial, qs, totalHurt <= 0 || this.getSlmbCfgData(qs).some(isWaiting));
  }

  #lightPass({ qs }: messages.SC_23552): void {
    light(
      hundun_zhanling,
      qs,
      this.getZlCfgData(qs).some((step) => this.isStepDue(step)),
    );
  }

  /** A reward of the step waits on either track. */
  isStepDue({ ID, jf }: Row<'hdzl_258'>): boolean {
    // Without pass data both lists are empty and `buy` is undefined, so only the free track can be
    // due.
    const { buy, freeList = [], buyList = [] } = this.data23552?.token ?? {};
    // The paid track counts only while `buy` is 1: with the free reward taken and the paid one
    // left, the step is due to buyers alone.
    const isLeft = !freeList.includes(ID) || (buy === 1 && !buyList.includes(ID));
    // Points are compared here, not spent: with `jf` 100, holding exactly 100 is enough.
    return isLeft && CommonUtils.getItemCount(POINTS) >= jf;
  }

  getBuffCfgData(qs: number): Row<'hdbuff_258'>[] {
    return DBRecord.fetchKvs('hdbuff_258', { qs });
  }

  getSlmbCfgData(qs: number): Row<'hdslmb_258'>[] {
    return DBRecord.fetchKvs('hdslmb_258', { qs });
  }

  getZlCfgData(qs: number): Row<'hdzl_258'>[] {
    return DBRecord.fetchKvs('hdzl_258', { qs });
  }

  getTaskCfgData(qs: number, xslx: number): Row<'hdzlrw_258'>[] {
    return DBRecord.fetchKvs('hdzlrw_258', { qs, xslx });
  }

  getGiftCfgData(qs: number): Row<'hdzhlb_258'>[] {
    return DBRecord.fetchKvs('hdzhlb_258', { qs });
  }

  /** What each place of the ranking by draws brings, from the first one on. */
  getZmRankCfgData(qs: number): (Row<'hdzhph_258'> | undefined)[] {
    // Index 0 stands for place 1; `getZmTiers` keeps the brackets whole instead.
    return eachPlace(this.getZmTiers(qs));
  }

  getZmTiers(qs: number): Row<'hdzhph_258'>[] {
    return DBRecord.fetchKvs('hdzhph_258', { qs });
  }

  /** The same by damage. */
  getSlRankCfgData(qs: number): (Row<'hdslph_258'> | undefined)[] {
    return eachPlace(this.getSlTiers(qs));
  }

  getSlTiers(qs: number): Row<'hdslph_258'>[] {
    return DBRecord.fetchKvs('hdslph_258', { qs });
  }

  /** The grand prizes of a pool. */
  getDjCfgData(jc: number): Row<'hdjc_258'>[] {
    return DBRecord.fetchKvs('hdjc_258', { jc }).filter(({ sfdj }) => sfdj);
  }

  /** The steps of the offer. */
  getZhiGouArrInfo(qs: number): Row<'hdzg_258'>[] {
    return DBRecord.fetchKvs('hdzg_258', { qs });
  }
}

function byPlace(ranks: readonly messages.ChaosRankStrut[]): Map<number, messages.ChaosRankStrut> {
  // Keyed by the `rank` in the answer, so gaps between places remain; of two entries with the same
  // rank the later one stays.
  return new Map(ranks.map((entry) => [entry.rank, entry]));
}

/** Where tiers overlap, the later one counts. */
function eachPlace<Tier extends { readonly pm: readonly number[] }>(
  tiers: readonly Tier[],
): (Tier | undefined)[] {
  // The index is one less than the place, so `index < last` still includes the last place: `pm`
  // [4, 10] covers indexes 3 to 9, places 4 to 10. A place outside the tiers becomes undefined; an
  // empty `pm`, read as 0 to 0, matches no place.
  return Array.from({ length: PLACES }, (_, index) =>
    tiers.findLast(({ pm: [first = 0, last = 0] }) => first <= index + 1 && index < last),
  );
}

function hasTaskDone(): boolean {
  // Without task data the list is empty, which counts as nothing done.
  const tasks = TaskCtrl.gInst().getTaskDataByID(hundun_task)?.values() ?? [];
  return [...tasks].some(({ state }) => state === TaskState.Done);
}

/** While an activity of the system runs. */
function lightRunning(system: UIConstEnum, isLit: (period: number) => boolean): void {
  // Only the first activity found counts; its `qishu` serves both the check and the key of the
  // dot.
  const [activity] = CustomActCtrl.gInst().getActVoBySysId(system);
  if (activity) light(system, activity.qishu, isLit(activity.qishu));
}

/** The dot of a member lights that of its tab. */
function light(system: UIConstEnum, period: number, isLit: boolean): void {
  // For period 2 the tab's key is the system's value followed by `_2`. The tie is made before the
  // value is set, and the value goes to the member's own key.
  ReddotMgr.gInst().add(`${system}_${period}`, system);
  ReddotMgr.setValue(system, isLit);
}
