/*
 * Runs the blessing screen, where six ordinary rewards are drawn before the grand one. Taps only
 * send a request; the picture changes when the update event makes #drawRewards() read NorthFishVo
 * again. Tokens are redrawn separately, on bag changes. A countdown started in open() and stopped
 * in close() reveals the button for purchase rewards during the last day.
 */
import { panel } from '@/activities/container/panel';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Constant } from '../constants';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { LAST_DAY, NORMAL_BLESSINGS, NorthFishVo } from '../NorthFishVo';
import { periodOf } from '../periodOf';
import { showSwimmer } from '../showSwimmer';
import { showTimeLeft } from '../showTimeLeft';

const { NorthFish_cifu, NorthFish_TianGuanCifu } = UIConstEnum;
const RULES = 4102;

const vo = () => NorthFishVo.gInst();
/**
 * Asked at each use instead of being kept, so open() works with the period that is current then.
 */
const period = () => periodOf(NorthFish_cifu);

/** Each draw brings one of six rewards, and the one after them the grand reward. */
@panel(UIConstEnum.NorthFish_cifu)
export class NorthFishCiFuView extends component<typeof NorthFish.NorthFishCiFuView>(
  'NorthFish',
  'NorthFishCiFuView',
) {
  /** Until purchases bring a blessing, too. */
  readonly #wait = new Countdown((seconds) => {
    this.btn_tianguancifu.visible = seconds <= 0;
  });

  override onConstruct(): void {
    // Both buttons send the same request, which carries nothing but the period; they differ in
    // when they can be seen or pressed.
    for (const button of [this.btn_lingqu, this.btn_dajiang])
      button.onClick(() => NorthFishCtrl.gInst().CG23851(period()));
    this.btn_tianguancifu.onClick(() => ViewMgr.open(NorthFish_TianGuanCifu));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    CommonManager.setBg(this.bg, Config.bmrk_264[period()]?.cfbg ?? '');
    showSwimmer(this, vo().qsAndysByCfg(period(), NorthFishCtrl.gInst().northFishStatue)?.spine);
    showTimeLeft(this.timeLb, NorthFish_cifu, period());
    this.#awaitLastDay();
    this.#drawRewards();
    this.#drawTokens();
  }

  close(): void {
    this.#wait.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_cifu_update, this.#drawRewards, this);
    GameWorld.control.register(on, MsgType.update_northFish_bag, this.#drawTokens, this);
    // This is the key that upCifuRed() sets in NorthFishVo, while the next one belongs to
    // upTianGuanciFuRed().
    ReddotMgr.registerEvent(on, `bmyyCifuBtn_${period()}`, this.btn_lingqu.redImg);
    ReddotMgr.registerEvent(on, `${NorthFish_TianGuanCifu}_${period()}`, this.btn_tianguancifu.redImg);
  }

  #awaitLastDay(): void {
    const [activity] = CustomActCtrl.gInst().getActVoBySysId(NorthFish_cifu, period());
    // open() can run more than once, so an earlier countdown is stopped before a new one starts.
    this.#wait.stop();
    // Hidden first, so the button stays hidden when no activity is found and no countdown starts.
    this.btn_tianguancifu.visible = false;
    // With an endTime of 1,000,000 the wait runs until 913,600, which is 86,400 seconds earlier.
    if (activity) this.#wait.startUntil(activity.endTime - LAST_DAY);
  }

  /** Between two that are drawn the thread is golden. */
  #drawRewards(): void {
    // Ordinary rewards come before the grand one, so with six of them the grand reward lands on
    // the seventh, larger star.
    const rewards = vo().getCifuRewardArr().flat();
    const isDrawn = rewards.map(({ ID }) => vo().getcifuRewardLingquState(ID));
    const drawn = vo().getciFuInfo().rewardList?.length ?? 0;
    this.#stars.forEach((star, index) => {
      const reward = rewards[index];
      if (reward) star.setData(reward, isDrawn[index] ?? false);
    });
    // Thread n joins stars n and n + 1. With stars 0, 1 and 3 drawn, only thread 0 is lit.
    this.#threads.forEach(({ c1 }, index) => {
      c1.selectedPage = isDrawn[index] && isDrawn[index + 1] ? 'lit' : 'dark';
    });
    // Four drawn gives the normal page and a text promising the grand reward after 2 more. Six
    // gives the grand page and enables its button. Seven keeps that page but disables the button,
    // as nothing is left to draw.
    this.c1.selectedPage = drawn < NORMAL_BLESSINGS ? 'normal' : 'grand';
    this.btn_dajiang.enabled = drawn === NORMAL_BLESSINGS;
    this.leftLb.text =
      drawn < NORMAL_BLESSINGS ? `再赐福${NORMAL_BLESSINGS - drawn}次可得大奖` : '福礼已集齐';
  }

  #drawTokens(): void {
    const count = CommonUtils.getItemCount(CommonUtils.getConstNum(Constant.BlessingToken));
    this.tokenLb.visible = count > 0;
    this.tokenLb.text = `拥有赐福令：${count}`;
  }

  get #stars() {
    const { com_item0, com_item1, com_item2, com_item3, com_item4, com_item5, com_item6 } = this;
    return [com_item0, com_item1, com_item2, com_item3, com_item4, com_item5, com_item6];
  }

  get #threads() {
    const { thread0, thread1, thread2, thread3, thread4, thread5 } = this;
    return [thread0, thread1, thread2, thread3, thread4, thread5];
  }
}
