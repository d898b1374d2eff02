/*
 * Holds the client's copy of the hunt and derives from it what the screens show and which red dots
 * are lit. Requests go out through the CS methods and change nothing locally; the SC handlers
 * store the answer, refresh the dots and then notify the views, in that order, so that listeners
 * find the new state. SC_23200 replaces the whole copy, while the other messages patch parts of
 * it. Until the first one has come, the getters fall back to 0, false or empty lists.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { BagUpdateVo } from '@/player/Bag/BagUpdateVo';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import type * as messages from './TreasureHunt.messages';

const { treasure_main, treasure_hunt, treasure_task, treasure_rechage, treasure_zl } = UIConstEnum;

/** Keeps the hunt for treasures in eggs, floor after floor. */
@controller
export class TreasureHuntCtrl extends CtrlBase<typeof messages> {
  data23200: Of<typeof messages.SC_23200> | null = null;
  /** All eggs of a floor are smashed at once. */
  isAuto = false;
  /**
   * The full state comes after nearly every action, but it redraws the task dot just once. Later
   * changes reach that dot through the task event and SC_23218.
   */
  isFirst = true;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.treasureHunt_task, this.treasureTaskRed);
    this.onGlobal(MsgType.msg_bag_item_update, this.#followHammers);
    this.onGlobal(MsgType.open_day_change, this.#dropIcon);
  }

  /**
   * Like the other requests, it names the period of the last full state, or 0 if there has been
   * none.
   */
  CS_23201(pos: number): void {
    this.sendSocket(NProtoNum.CS_23201, { qs: this.qs, pos });
  }

  CS_23203(csCfgId: number, zxCfgId: number): void {
    this.sendSocket(NProtoNum.CS_23203, { qs: this.qs, csCfgId, zxCfgId });
  }

  CS_23205(): void {
    this.sendSocket(NProtoNum.CS_23205, { qs: this.qs });
  }

  CS_23207(csCfgId: number): void {
    this.sendSocket(NProtoNum.CS_23207, { qs: this.qs, csCfgId });
  }

  CS_23209(): void {
    this.sendSocket(NProtoNum.CS_23209, { qs: this.qs });
  }

  CS_23211(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_23211, { qs: this.qs, cfgId });
  }

  CS_23213(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_23213, { qs: this.qs, cfgId });
  }

  /**
   * Type and id stay 0: the zone reads neither and claims whatever is ready on the pass.
   */
  CS_23215(): void {
    this.sendSocket(NProtoNum.CS_23215, { qs: this.qs, type: 0, id: 0 });
  }

  CS_23217(): void {
    this.sendSocket(NProtoNum.CS_23217, { qs: this.qs });
  }

  SC_23200(message: Of<typeof messages.SC_23200>): void {
    this.data23200 = message;
    this.treasureHuntRed();
    if (this.isFirst) this.treasureTaskRed();
    this.treasureRechargeRed();
    this.treasureZlRed();
    this.isFirst = false;
    this.notifyGlobal(MsgType.treasureHunt);
    this.notifyGlobal(MsgType.treasureHunt_zl_back);
  }

  SC_23202(message: messages.SC_23202): void {
    const { pos, next } = message;
    // The message names one egg, so it is added to a fresh copy of the list. Before the first full
    // state the patch lands on a throwaway object and is lost.
    Object.assign(this.data23200 ?? {}, { next, posList: [...(this.data23200?.posList ?? []), pos] });
    this.treasureHuntRed();
    this.notifyGlobal(MsgType.treasure_hunt_egg_back, message);
  }

  SC_23210(message: messages.SC_23210): void {
    this.notifyGlobal(MsgType.treasureHunt_rank, message);
  }

  SC_23216({ token }: Of<typeof messages.SC_23216>): void {
    // The pass alone has changed, so the rest of the state and the other dots stay as they are.
    Object.assign(this.data23200 ?? {}, { token });
    this.treasureZlRed();
    this.notifyGlobal(MsgType.treasureHunt_zl_back);
  }

  SC_23218({ next, posList }: Of<typeof messages.SC_23218>): void {
    Object.assign(this.data23200 ?? {}, { next, posList });
    // Set when the smashing has found the way up. If the hammers ran out before that, next is 0
    // and this stays false.
    this.isAuto = next === 1;
    this.treasureHuntRed();
    this.treasureTaskRed();
    this.notifyGlobal(MsgType.treasureHunt);
    this.notifyGlobal(MsgType.treasureHunt_auto);
  }

  get qs(): number {
    return this.data23200?.qs ?? 0;
  }

  /** The floor. */
  get cs(): number {
    return this.data23200?.cs ?? 0;
  }

  get isNext(): boolean {
    return this.data23200?.next === 1;
  }

  /**
   * Gives 0 when the activity is no longer listed.
   */
  get endTime(): number {
    return CustomActCtrl.gInst().getActVoByUid(this.data23200?.actId ?? 0)?.endTime ?? 0;
  }

  get floors(): Row<'lytbcsjl_617'>[] {
    return DBRecord.fetchKvs('lytbcsjl_617', { qs: this.qs });
  }

  /** The highest floor is cleared. */
  get isAtTop(): boolean {
    // Relies on the rows being in rising order of floors. With 30 as the last, floor 30 counts
    // once its way is open; until then its eggs still matter.
    return this.isNext && this.cs >= (this.floors.at(-1)?.cs ?? 0);
  }

  get isEnghou(): boolean {
    // One entry of the cost is checked, which is the price of a single egg.
    return CommonUtils.checkCost(CommonUtils.getConstItems(Constant.Hammer).slice(0, 1));
  }

  get isHavecsReward(): boolean {
    return this.floors.some((row) => this.floorState(row) === ClaimState.Ready);
  }

  get isHaveFreeReward(): boolean {
    const gifts = DBRecord.fetchKvs('lytbdb_617', { qs: this.qs });
    // Free means neither a product to buy nor an item to pay with. One taken copy is enough to end
    // it, whatever the gift's limit.
    return gifts.some(({ key, czid, item }) => !czid && !item.length && !this.takenOf(key));
  }

  takenOf(gift: number): number {
    return this.data23200?.lbRewardList.find(({ key }) => key === gift)?.value ?? 0;
  }

  /** The grand reward that is chosen for a floor. */
  chosenFor(floor: number): Row<'lytbzxjc_617'> | undefined {
    const chosen = this.data23200?.zxCfgList.find(({ key }) => key === floor)?.value;
    return chosen === undefined ? undefined : DBRecord.fetchId('lytbzxjc_617', chosen);
  }

  /** A floor's reward is for who has gone beyond it, or has cleared the highest one. */
  floorState({ key, cs }: Row<'lytbcsjl_617'>): ClaimState {
    // A reward for floor 5 is not ready on floor 5 but on floor 6. At the cleared top every row is
    // open, including the top's own.
    return claimState(this.data23200?.csRewardList.includes(key) ?? false, this.cs > cs || this.isAtTop);
  }

  /**
   * Reaching the exact amount is enough. Without data the charge counts as 0.
   */
  rechargeState({ key, jcz }: Row<'lytblc_617'>): ClaimState {
    const { lcRewardList = [], charge = 0 } = this.data23200 ?? {};
    return claimState(lcRewardList.includes(key), charge >= jcz);
  }

  get hasPass(): boolean {
    return (this.data23200?.token?.buy ?? 0) > 0;
  }

  passState({ key, cs }: Row<'lytbzl_617'>, isPaid: boolean): ClaimState {
    const { freeList = [], buyList = [] } = this.data23200?.token ?? {};
    const isTaken = (isPaid ? buyList : freeList).includes(key);
    // Unlike a floor's reward, a step is ready on arrival at its floor. The paid track also needs
    // the pass.
    return claimState(isTaken, this.cs >= cs && (!isPaid || this.hasPass));
  }

  treasureHuntRed(): void {
    if (!this.data23200) return;
    // Hammers light the dot as long as there is something left to smash; once the top is cleared
    // they no longer count.
    const canSmash = this.isEnghou && !this.isAtTop;
    this.#light(treasure_hunt, canSmash || this.isHavecsReward || this.isHaveFreeReward);
  }

  treasureTaskRed(): void {
    if (!this.data23200) return;
    const tasks = DBRecord.fetchKvs('lytbmrrw_617', { qs: this.qs });
    // The progress of tasks lives in TaskCtrl; a task it does not know counts as not done.
    const isDone = ({ key }: Row<'lytbmrrw_617'>) =>
      TaskCtrl.gInst().getTaskData(treasure_task, key)?.state === TaskState.Done;
    this.#light(treasure_task, tasks.some(isDone));
  }

  treasureRechargeRed(): void {
    const goals = DBRecord.fetchKvs('lytblc_617', { qs: this.qs });
    this.#light(
      treasure_rechage,
      goals.some((goal) => this.rechargeState(goal) === ClaimState.Ready),
    );
  }

  treasureZlRed(): void {
    const steps = DBRecord.fetchKvs('lytbzl_617', { qs: this.qs });
    const isReady = (step: Row<'lytbzl_617'>) =>
      [false, true].some((isPaid) => this.passState(step, isPaid) === ClaimState.Ready);
    // With no token there is no pass to claim from, so the dot goes out even if the floor would be
    // high enough.
    this.#light(treasure_zl, Boolean(this.data23200?.token) && steps.some(isReady));
  }

  #light(sysId: UIConstEnum, isOn: boolean): void {
    // The period is part of the key, so for period 1 the board's dot is the id of treasure_hunt
    // followed by _1.
    ReddotMgr.setValue(`${sysId}_${this.qs}`, isOn);
  }

  #followHammers(changed: BagUpdateVo): void {
    const [hammer] = CommonUtils.getConstItems(Constant.Hammer);
    // Other items leave the hunt alone, and so does any change before the first full state.
    if (!this.data23200 || !hammer || !changed.checkItemId(Number(hammer.id))) return;
    this.notifyGlobal(MsgType.treasureHunt_chui);
    this.treasureHuntRed();
  }

  /** The screen has closed by itself when the hunt ended; by now it may show another entry. */
  #dropIcon(): void {
    // The data outlives the activity, so its id can still be looked up after the end. As long as
    // the entry is found, or if no data ever came, the icon stays.
    const isOver = this.data23200 && !CustomActCtrl.gInst().getActVoByUid(this.data23200.actId);
    if (isOver) CustomActCtrl.gInst().deleteCityIcon(treasure_main);
  }
}
