/*
 * Carries the event's messages between the server and the views. Requests go out through the CG
 * and CS methods, most of them stamped with curQs, the period last heard of. Answers come in
 * through the SC methods, which note the period, store what was told here or in NorthFishVo, and
 * then notify the views and refresh the red dots. The getters work out stage, step and purchases
 * from the stored feeding state, so views read them again after each notice instead of keeping
 * copies.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { Clock } from '@/layer/time/Clock';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { feedingTip } from './feedingTip';
import type * as messages from './NorthFish.messages';
import { NorthFishVo } from './NorthFishVo';
import { calculateKunKunSpeed } from './race/calculateKunKunSpeed';
import { stepAt } from './stepAt';

/**
 * Adds the controller's type to the shared Classes interface under its own name. This concerns
 * types alone and leaves nothing behind at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    NorthFishCtrl: typeof NorthFishCtrl;
  }
}

const { north_fish, north_fish_weekCard, north_fish_run } = UIConstEnum;
const NORMAL_FOOD = 1;
const NORMAL_RATE = 100;
const CRIT_PAUSE_MS = 300;

const vo = () => NorthFishVo.gInst();

/** Speaks for the whole event of the great fish, and keeps its feeding, its week card and its races. */
@controller
export class NorthFishCtrl extends CtrlBase<typeof messages> {
  /** The period of which the server has told last, whatever part of the event it was about. */
  curQs = 0;
  /**
   * Undefined until the server has first told of the week card; weekCardRed does nothing before
   * that.
   */
  SC_23808Data: messages.SC_23808 | undefined;
  /**
   * Replaced as a whole by each SC_23810, while SC_23872 changes just its growthRank in place.
   * Until the first message the getters below fall back to stage 1 and growth 0.
   */
  SC_23810Data: messages.SC_23810 | undefined;
  /** The races that are left. */
  runTime = 0;
  /** Nobody looks at the feeding any more: what is still to be told of it is dropped. */
  isOverTips = false;

  /**
   * Besides the server's messages the controller listens to the bag, because food may come or go
   * without any message of this event.
   */
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.update_northFish_bag, this.msg_bag_item_update);
  }

  CG23851(qs: number): void {
    this.sendSocket(NProtoNum.CS_23851, { qs });
  }

  CG23853(qs: number): void {
    this.sendSocket(NProtoNum.CS_23853, { qs });
  }

  CG23855(qs: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23855, { qs, id });
  }

  CG23857(qs: number): void {
    this.sendSocket(NProtoNum.CS_23857, { qs });
  }

  CG23859(qs: number): void {
    this.sendSocket(NProtoNum.CS_23859, { qs });
  }

  CG23861(qs: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23861, { qs, id });
  }

  CG23863(qs: number, id: number, num: number): void {
    this.sendSocket(NProtoNum.CS_23863, { qs, id, num });
  }

  /**
   * Prefers the period the week card was told for, since curQs may have been moved on by another
   * part of the event. The || lets a period of 0 fall through to curQs too.
   */
  CS_23865(id = 0): void {
    this.sendSocket(NProtoNum.CS_23865, { qs: this.SC_23808Data?.qs || this.curQs, id });
  }

  CS_23867(type: number, all: number): void {
    this.sendSocket(NProtoNum.CS_23867, { qs: this.curQs, type, all });
  }

  CS_23869(id: number): void {
    this.sendSocket(NProtoNum.CS_23869, { qs: this.curQs, id });
  }

  CS_23871(): void {
    this.sendSocket(NProtoNum.CS_23871, { qs: this.curQs });
  }

  CS_23873(): void {
    this.sendSocket(NProtoNum.CS_23873, { qs: this.curQs });
  }

  CS_23875(): void {
    this.sendSocket(NProtoNum.CS_23875, { qs: this.curQs });
  }

  CS_23877(rank: number): void {
    this.insistSocket(NProtoNum.CS_23877, { qs: this.curQs, rank });
  }

  CS_23879(id: number): void {
    this.sendSocket(NProtoNum.CS_23879, { qs: this.curQs, id });
  }

  /**
   * Both switches travel together, so a caller has to pass the unchanged one as well.
   */
  CS_23881(allIn1: number, allIn2: number): void {
    this.sendSocket(NProtoNum.CS_23881, { qs: this.curQs, allIn1, allIn2 });
  }

  CG23883(qs: number, type: number, reportId: number): void {
    this.sendSocket(NProtoNum.CS_23883, { qs, type, reportId });
  }

  CG23885(qs: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23885, { qs, id });
  }

  /**
   * The period is noted first and the message stored next; the red dots and the views that follow
   * work from what is stored.
   */
  SC_23800(message: messages.SC_23800): void {
    this.curQs = message.qs;
    vo().setciFuInfo(message);
    vo().upCifuRed();
    vo().upTianGuanciFuRed();
    this.notifyGlobal(MsgType.kunzhishilian_cifu_update);
  }

  SC_23802(message: messages.SC_23802): void {
    this.curQs = message.qs;
    vo().setChallgeInfo(message);
    vo().upChallegeRed();
    this.notifyGlobal(MsgType.kunzhishilian_update);
  }

  SC_23804(message: messages.SC_23804): void {
    this.curQs = message.qs;
    vo().setshouchongInfo(message);
    vo().upShouchongRed();
    this.notifyGlobal(MsgType.kunzhishilian_shouchong_update);
  }

  SC_23806(message: messages.SC_23806): void {
    this.curQs = message.qs;
    vo().setduihuanInfo(message);
    vo().upNorthFishDuiHuanRed();
    this.notifyGlobal(MsgType.kunzhishilian_duihuan_update);
  }

  SC_23808(message: messages.SC_23808): void {
    this.curQs = message.qs;
    this.SC_23808Data = message;
    this.notifyGlobal(MsgType.update_northFish_weekCard);
    this.weekCardRed();
  }

  SC_23810(message: messages.SC_23810): void {
    // The old state has to be taken before it is overwritten, or no change of stage could be seen.
    // The first message after the start has nothing to compare with and so announces no new stage.
    const known = this.SC_23810Data;
    this.curQs = message.qs;
    this.SC_23810Data = message;
    if (known && known.stage !== message.stage) this.notifyGlobal(MsgType.update_northFish_stage);
    this.notifyGlobal(MsgType.update_northFish_feed);
    this.feedRed();
    // The exchange opens layer by layer with the stage, so its dot may change with a feeding.
    vo().upNorthFishDuiHuanRed();
  }

  SC_23812({ qs, num }: Of<typeof messages.SC_23812>): void {
    this.curQs = qs;
    this.runTime = num;
    this.notifyGlobal(MsgType.update_northFish_run);
    this.runRed();
  }

  SC_23858(message: messages.SC_23858): void {
    this.curQs = message.qs;
    vo().setChallgeRankInfo(message);
    // The head of a fresh ranking also becomes the hurtRank of the trial's own record. An empty
    // ranking leaves the former one standing.
    const [first] = message.rankList;
    if (first) vo().getChallgeInfo().hurtRank = first;
    this.notifyGlobal(MsgType.kunzhishilian_rank_update);
  }

  SC_23860(message: messages.SC_23860): void {
    this.curQs = message.qs;
    vo().setChallgeRecordInfo(message);
    this.notifyGlobal(MsgType.kunzhishilian_record_update);
  }

  /**
   * Each entry of num is the rate of one piece in hundredths. The tip is made from all of them,
   * while those above 100 also float up one by one: of 100, 110 and 150, the last two do.
   */
  SC_23868({ qs, type, num }: Of<typeof messages.SC_23868>): void {
    this.curQs = qs;
    // A new feeding lifts the stop that closing the feeding view has set.
    this.isOverTips = false;
    const [food] = DBRecord.fetchKvs('bmtw_264', { qs, type });
    const tip = feedingTip(type === NORMAL_FOOD ? '普通' : '高级', num, food?.dccz ?? 0);
    if (tip) ViewMgr.gInst().showTips(tip);
    this.#tellCrits(num.filter((rate) => rate > NORMAL_RATE));
  }

  SC_23872(message: messages.SC_23872): void {
    ViewMgr.open(UIConstEnum.north_fish_rank, message);
    const [first] = message.rankList;
    // An empty list ends here too, as undefined is not 1. Otherwise the leader is kept in the
    // feeding state as well, so that a later redraw shows the same one as the notice below.
    if (first?.rank !== 1) return;
    if (this.SC_23810Data) this.SC_23810Data.growthRank = first;
    this.notifyGlobal(MsgType.update_northFish_rank, first);
  }

  SC_23874(message: Of<typeof messages.SC_23874>): void {
    this.curQs = message.qs;
    ViewMgr.open(UIConstEnum.north_fish_run_game, message);
  }

  SC_23876({ qs }: Of<typeof messages.SC_23876>): void {
    this.curQs = qs;
  }

  SC_23878({ rank }: Of<typeof messages.SC_23878>): void {
    // A rank of 0 or less brings no prize, so no window opens.
    if (rank <= 0) return;
    const [prize] = DBRecord.fetchKvs('bpkk_264', { qs: this.curQs, pm: rank });
    ViewMgr.open(UIConstEnum.north_fish_run_reward, {
      arr: CommonUtils.makeItemListArr(prize?.reward ?? []),
      str: `恭喜您在本次奔跑吧${vo().qsByWenBen(this.curQs)}中获得第${rank}名`,
    });
  }

  /** A battle of the trial stands in the chat. */
  SC_23884(): void {
    ViewMgr.gInst().showTips('分享成功');
  }

  /** The creature's stage, from 1 on. */
  get northFishStatue(): number {
    // Uses || so that a stage of 0 becomes 1 as well; callers take 1 off to get an index.
    return this.SC_23810Data?.stage || 1;
  }

  get northFishGrowth(): number {
    return this.SC_23810Data?.growth ?? 0;
  }

  /** The step within the stage. */
  get northFishSmallStatue(): number {
    // The rows are narrowed to the present stage first, so the index from stepAt counts within
    // that stage and not over the whole period.
    const steps = DBRecord.fetchKvs('bmyyjd_264', { qs: this.curQs, jd: this.northFishStatue });
    return steps[stepAt(steps, this.northFishGrowth)]?.jd2 ?? 1;
  }

  getSpeed(growth: number): number {
    const speed = calculateKunKunSpeed(growth);
    console.log('当前速度', speed);
    return speed;
  }

  /** What the bag has changed for the event. */
  msg_bag_item_update(): void {
    // The bag changes neither growth nor purchases, so the views get the narrower notice about
    // costs and not the one that redraws everything.
    this.feedRed();
    vo().upCifuRed();
    this.notifyGlobal(MsgType.update_northFish_feed_cost);
  }

  /**
   * One dot stands for three reasons: food in the bag, a free gift, or a step's reward that waits.
   */
  feedRed(): void {
    const hasFood = Object.values(Config.bmtw_264).some(
      ({ cost }) => CommonUtils.getItemCount(cost[0]?.[1] ?? 0) > 0,
    );
    this.#light(north_fish, hasFood || this.getFeedGiftRed() || this.getFeedStageRed());
  }

  /** A gift is free. */
  getFeedGiftRed(): boolean {
    if (!this.SC_23810Data) return false;
    const gifts = DBRecord.fetchKvs('bmyylb_264', { qs: this.curQs });
    // Free means neither a czsp nor a cost. With xgcs 1 such a gift lights the dot at 0 taken and
    // no longer at 1.
    return gifts.some(({ id, czsp, cost, xgcs }) => !czsp && !cost.length && this.boughtOf(id) < xgcs);
  }

  boughtOf(gift: number): number {
    // The server's list need not name every gift; one that is absent counts as not bought.
    return this.SC_23810Data?.giftList.find(({ key }) => key === gift)?.value ?? 0;
  }

  /** The reward of a step waits. */
  getFeedStageRed(): boolean {
    const claimed = this.SC_23810Data?.stageGetList;
    if (!claimed) return false;
    const { northFishStatue: stage, northFishSmallStatue: step } = this;
    // In stage 3 at step 2 this takes in all of stages 1 and 2, and steps 1 and 2 of stage 3.
    const isReached = ({ jd, jd2 }: Row<'bmyyjd_264'>) => jd < stage || (jd === stage && jd2 <= step);
    const steps = DBRecord.fetchKvs('bmyyjd_264', { qs: this.curQs });
    return steps.some((row) => isReached(row) && !claimed.includes(row.ID));
  }

  weekCardRed(): void {
    if (!this.SC_23808Data) return;
    const { buy, buyReward, actDay, freeList, buyList } = this.SC_23808Data;
    const days = DBRecord.fetchKvs('bmykzk_264', { qs: this.curQs });
    if (!days.length) {
      console.log('没有配置数据');
      return;
    }
    const isBought = buy > 0;
    // On actDay 3 the rows with ts up to 3 count. Such a row is due while its free part is not
    // taken, or, once the card is bought, while its paid part is not.
    const isDue = ({ ID, ts }: Row<'bmykzk_264'>) =>
      ts <= actDay && (!freeList.includes(ID) || (isBought && !buyList.includes(ID)));
    this.#light(north_fish_weekCard, (isBought && !buyReward) || days.some(isDue));
  }

  runRed(): void {
    this.#light(north_fish_run, this.runTime > 0);
  }

  #light(sysId: UIConstEnum, isOn: boolean): void {
    // The period is part of the key, so each period has its own dot. A handler therefore has to
    // set curQs before it refreshes one.
    ReddotMgr.setValue(`${sysId}_${this.curQs}`, isOn);
  }

  /** One after the other, so that each can be seen. */
  #tellCrits(rates: readonly number[]): void {
    // Copied because telling empties the list from the front, and the caller's is read-only.
    const waiting = [...rates];
    const tellNext = () => this.notifyGlobal(MsgType.update_northFish_feed_growth, waiting.shift());
    // The first is told at once and the others follow by the timer: three come at about 0, 300 and
    // 600 ms. With none or a single one no timer is started.
    if (waiting.length) tellNext();
    if (!waiting.length) return;
    const timer = Clock.gInst().every(CRIT_PAUSE_MS, () => {
      tellNext();
      if (this.isOverTips || !waiting.length) Clock.gInst().cancel(timer);
    });
  }
}
