/*
 * The panel where the player feeds the fish. Buttons and check boxes turn into requests through
 * NorthFishCtrl, and nothing is drawn ahead of the answer: the server's state comes back as
 * notices, which registerEvent ties to the drawing methods. A notice about feeding redraws nearly
 * everything, while those about costs, stage, leader and week card touch their own part. Critical
 * feedings come as separate notices and float up as short-lived components.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { fishPeriod } from './fishPeriod';
import type { NorthFishRankStrut } from './NorthFish.messages';
import type * as NorthFish from './NorthFish.pkg';
import { NorthFishBaoji } from './NorthFishBaoji';
import { NorthFishCtrl } from './NorthFishCtrl';
import { NorthFishVo } from './NorthFishVo';
import { showCreatureHead } from './showCreatureHead';
import { showSwimmer } from './showSwimmer';
import { stepAt } from './stepAt';

const RULES = 4101;
const [NORMAL_FOOD, FINE_FOOD] = [1, 2];
const BAR_SECONDS = 0.25;
const LIT = '#7fff5d';
/** Where critical feedings float up, by the bar's upper edge. */
const CRIT = { x: 289, rise: 50 };

const store = () => NorthFishCtrl.gInst();
/** Those of the present period. */
const stages = () => DBRecord.fetchKvs('bmyy_264', { qs: fishPeriod() });
/**
 * Read anew at each call, so a change of period needs no resetting here.
 */
const steps = () => DBRecord.fetchKvs('bmyyjd_264', { qs: fishPeriod() });

/** The player feeds the great fish, which grows stage by stage. */
@panel(UIConstEnum.north_fish)
export class NorthFishFeedView extends component<typeof NorthFish.NorthFishFeedView>(
  'NorthFish',
  'NorthFishFeedView',
) {
  readonly #left = new Countdown((seconds) => {
    this.timeLb.title = `活动时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, Config.bmrk_264[fishPeriod()]?.bmbg ?? '');
    // The box decides between one piece and all: Number turns it into 1 or 0, as the message wants
    // it.
    this.lowBtn.onClick(() => store().CS_23867(NORMAL_FOOD, Number(this.checkBox1.selected)));
    this.highBtn.onClick(() => store().CS_23867(FINE_FOOD, Number(this.checkBox2.selected)));
    for (const box of [this.checkBox1, this.checkBox2]) box.on(UIEvent.CHANGED, this.#keepSwitches, this);
    for (const button of [this.rankBtn, this.kongBtn]) button.onClick(() => store().CS_23871());
    this.giftBtn.onClick(() => ViewMgr.open(UIConstEnum.north_fish_gift));
    for (const button of [this.stageBtn, this.rewardBtn])
      button.onClick(() => ViewMgr.open(UIConstEnum.north_fish_stage_reward));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.weekLb.on(UIEvent.LINK, () => ViewMgr.open(UIConstEnum.north_fish_weekCard));
  }

  open({ endTime }: CustomActVo): void {
    this.#left.startUntil(endTime);
    // The boxes are set on opening and not in updateView, so a feeding's answer does not touch
    // them while the player is using them.
    this.#drawSwitches();
    this.#offerWeekCard();
    this.updateView();
  }

  close(): void {
    // Ends the telling of critical feedings that are still waiting in the controller; the next
    // feeding answer lifts it again.
    store().isOverTips = true;
    this.#left.stop();
    // The bar may still be moving when the panel closes.
    stopTweens(this.bar);
    this.spineComp.clearData();
  }

  /**
   * The same list serves for adding and removing, depending on the flag, so a new notice needs
   * just one line here.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.update_northFish_feed, this.updateView, this);
    control.register(on, MsgType.update_northFish_feed_cost, this.update_northFish_feed_cost, this);
    control.register(on, MsgType.update_northFish_feed_growth, this.update_northFish_feed_growth, this);
    control.register(on, MsgType.update_northFish_stage, this.updateStage, this);
    control.register(on, MsgType.update_northFish_weekCard, this.#offerWeekCard, this);
    control.register(on, MsgType.update_northFish_rank, this.update_northFish_rank, this);
  }

  updateView(): void {
    this.updateStage();
    this.#drawFirst();
    this.#drawGrowth();
    this.#drawNextReward();
    this.update_northFish_feed_cost();
    this.giftBtn.checkNotice = store().getFeedGiftRed();
    this.stageBtn.checkNotice = store().getFeedStageRed();
  }

  updateStage(): void {
    // Stages count from 1 and the rows from 0. A stage without a row leaves the title picture
    // empty.
    const stage = stages()[store().northFishStatue - 1];
    CommonManager.setNorthFish(this.titleIcon, stage?.pic ?? '');
    showSwimmer(this, stage?.spine);
  }

  /** What the player has to feed. */
  update_northFish_feed_cost(): void {
    // Taken by position: the period's first row is the plain food and the second the fine one. A
    // missing row leaves its button as it was.
    const [normal, fine] = DBRecord.fetchKvs('bmtw_264', { qs: fishPeriod() });
    if (normal) this.lowBtn.checkNotice = this.cost1.setData(normal) > 0;
    if (fine) this.highBtn.checkNotice = this.cost2.setData(fine) > 0;
  }

  update_northFish_feed_growth(rate: number): void {
    const crit = NorthFishBaoji.createInstance();
    this.addChild(crit);
    // Has to come before rise, which reads the position it starts from. With the bar at y 900 the
    // sign starts at 850 and ends at 750. It disposes of itself afterwards, so nothing keeps it
    // here.
    crit.setPosition(CRIT.x, this.bar.y - CRIT.rise);
    crit.rise(rate);
  }

  /**
   * Takes the leader straight from a freshly opened ranking, without waiting for the next feeding
   * state.
   */
  update_northFish_rank({ player, num }: NorthFishRankStrut): void {
    if (player) this.#showFirst(player, num);
  }

  /** The player himself has grown since the ranking was made. */
  #drawFirst(): void {
    const { player, num = 0 } = store().SC_23810Data?.growthRank ?? {};
    // If the player leads, the own growth is shown in place of the number in the ranking.
    const isOwn = player?.rid === RoleCtrl.gInst().getRoleInfo()?.heroId;
    if (player) this.#showFirst(player, isOwn ? store().northFishGrowth : num);
    else this.c1.selectedPage = 'empty';
  }

  #showFirst({ head, headIcon, level, name }: PlayerBaseStrut, growth: number): void {
    this.c1.selectedPage = 'ranked';
    this.head.setData2(head, headIcon, level);
    this.nameLb.text = name;
    this.scoreLb.text = `成长值：${growth}`;
  }

  #drawGrowth(): void {
    const { northFishGrowth: growth, northFishStatue: stage, northFishSmallStatue } = store();
    const place = stepAt(steps(), growth);
    // The bar aims at the step after the present one. If stepAt gives 1 among czz 0, 100 and 300,
    // growth 150 reads 150/300. On the last step there is none after it, so that step's own czz
    // stays as the limit.
    const next = steps()[place + 1] ?? steps()[place];
    this.jielb.text = northFishSmallStatue;
    this.bar.max = next?.czz ?? 0;
    this.growthLb.text = `${growth}/${this.bar.max}`;
    // An earlier feeding may still be moving the bar; two tweens at once would pull it to
    // different values.
    stopTweens(this.bar);
    tween(this.bar).to({ value: growth }, BAR_SECONDS);
    this.c2.selectedPage = stage < stages().length ? 'growing' : 'grown';
    // The head belongs to the stage of the step aimed at, which within a stage is still the
    // present one.
    showCreatureHead(this.nextHead.head, stages()[(next?.jd ?? 1) - 1]);
  }

  #drawNextReward(): void {
    // Takes the first row marked with show whose czz lies above the growth, so a step just reached
    // is passed over. When none is left the whole group is hidden.
    const next = steps().find(({ show, czz }) => show && czz > store().northFishGrowth);
    this.rewardGro.visible = next !== undefined;
    if (!next) return;
    this.contentLb.text = `${next.name}·${next.jd2}阶领取`;
    this.rewardList.show(CommonUtils.makeItemListArr(next.reward), (cell, item) => cell.setData(item));
  }

  #offerWeekCard(): void {
    const isBought = (store().SC_23808Data?.buy ?? 0) > 0;
    const creature = NorthFishVo.gInst().qsByWenBen(fishPeriod());
    const card = `[url=week]<u>[color=${LIT}]${creature}周卡[/color]</u>[/url]`;
    // The offer disappears once the card is bought. Before the first word about the card it counts
    // as not bought.
    this.band.visible = !isBought;
    this.weekLb.text = isBought ? '' : `购买${card}可提升暴击几率,解锁[color=${LIT}]1.5倍[/color]暴击`;
  }

  /** As the player has touched them last, though the server may not know it yet. */
  #drawSwitches(): void {
    // While a change of the switches is still on its way the stored state is the older one, and
    // drawing it would undo the player's touch.
    if (Requests.gInst().isWaiting(NProtoNum.CS_23881)) return;
    this.checkBox1.selected = store().SC_23810Data?.allIn1 === 1;
    this.checkBox2.selected = store().SC_23810Data?.allIn2 === 1;
  }

  #keepSwitches(): void {
    // Sends both boxes whichever was touched, since the message replaces the two switches
    // together.
    store().CS_23881(Number(this.checkBox1.selected), Number(this.checkBox2.selected));
  }
}
