/*
 * Draws the next stage with its challenge button, the idle figure and the entries to gifts, offers
 * and expeditions. Opening it draws what is already known and then asks the server for news; the
 * answers come back as global messages, which registerEvent ties to the same methods that drew the
 * parts at first. Where the player stands is not kept here but asked of the progress functions at
 * each draw and each tap. The gift and the offer are helpers made in onConstruct, which close has
 * to stop.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { BaiChouCtrl } from '../BaiChou/BaiChouCtrl';
import { isBare } from '../City/isBare';
import { flyRewards } from './flyRewards';
import { MainLineGuajiCtrl } from './MainLineGuajiCtrl';
import { missesThirdPet } from './missesThirdPet';
import { OnlineGift } from './OnlineGift';
import { announceChapter, isChapterDue, isNextInReach, isRoadCleared, nextStage } from './progress';
import { RechargeOffer } from './RechargeOffer';
import { showChapterReward } from './showChapterReward';
import { showExpeditions } from './showExpeditions';
import { hideMap, showMap } from './wanderingMap';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

/** After so many hours the idle income shows itself. */
const LONG_IDLE = 101113;

/** The road of the main line: the next stage, the idle figure, and what waits at the edges. */
@OrvaneViewReg(UIConstEnum.MainLineChallenge, LayerType.towerLayer)
export class MainLineChalView extends component<typeof ZhuxianGuaji.MainLineChalView>(
  'ZhuxianGuaji',
  'MainLineChalView',
) {
  /** Whether the idle income has shown itself, as it does only once. */
  isShowGuajiSixin = false;
  /**
   * Both wrap parts of this view and are therefore made in onConstruct; nothing may use them
   * earlier.
   */
  #gift!: OnlineGift;
  #offer!: RechargeOffer;

  override onConstruct(): void {
    this.#gift = new OnlineGift(this.btn_baichou);
    this.#offer = new RechargeOffer(this.firstReChargeBtn, this.FirstRechargeTips);
    this.btn_challenge.onClick(this.#challenge, this);
    this.btn_rongrenguaji.onClick(() => ViewMgr.open(UIConstEnum.MainLineGuaji));
    for (const part of [this.youliPro, this.youliDisc]) part.onClick(() => ViewMgr.open(UIConstEnum.youli));
    this.btn_baichou.onClick(() => ViewMgr.open(UIConstEnum.baichou_haoli_entry));
    this.btn_zhangjiereward.onClick(() => {
      // Opens the same view as btn_baichou, but hands it the entry of the chapter rewards.
      ViewMgr.open(UIConstEnum.baichou_haoli_entry, UIConstEnum.MainLineChapterReward_entry);
    });
  }

  open(): void {
    this.refresh();
    this.uiShow();
  }

  /**
   * Draws first, so the screen does not wait for the server. Requests go out only for functions
   * that are unlocked. The answer to CG561 also reaches #hearOfIncome, so a refresh can lead to
   * the idle income opening by itself.
   */
  refresh(): void {
    this.#showStage();
    this.#showFigure();
    this.#showEntries();
    if (unlocks().isOpen(UIConstEnum.baichou_haoli)) BaiChouCtrl.gInst().CS_21101();
    if (unlocks().isOpen(UIConstEnum.MainLineGuaji)) MainLineGuajiCtrl.gInst().CG561();
  }

  close(): void {
    this.#gift.stop();
    this.#offer.stop();
    this.uiHide();
  }

  /**
   * The map is shown before the message goes out, so listeners already find it there. uiHide keeps
   * the same order.
   */
  uiShow(): void {
    showMap();
    GameWorld.control.notify(MsgType.MainLineOnShow);
  }

  uiHide(): void {
    hideMap();
    GameWorld.control.notify(MsgType.MainLineOnHide);
  }

  /**
   * Called with true to listen and with false to stop. The methods themselves are passed with
   * their owners, so both calls name the same pairs; closures written here would be new ones each
   * time.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.role_level_update, this.#showStage, this);
    control.register(on, MsgType.mainlineGuajiguanka_update, this.#showStage, this);
    control.register(on, MsgType.mainlineGuajiguanka_kuaisuguaji, this.#showFigure, this);
    control.register(on, MsgType.tequan_update, this.#showFigure, this);
    // Comes after a claim as well as after a plain question about the income, so the figure is
    // redrawn for both.
    control.register(on, MsgType.mainlineGuajia_kuaisuguajiViewReward, this.#hearOfIncome, this);
    control.register(on, MsgType.mainlineGuajiguanka_update, this.#showExpeditions, this);
    control.register(on, MsgType.youli_tourNum_update, this.#showExpeditions, this);
    control.register(on, MsgType.baichou_haoli, this.#gift.show, this.#gift);
    control.register(on, MsgType.first_charge_close, this.#offer.show, this.#offer);
    control.register(on, MsgType.first_charge_tips, this.#offer.remind, this.#offer);
    control.register(on, MsgType.baichou_zj_reward, this.#showReward, this);
    control.register(on, MsgType.gm_yingchangUI, this.#showEntries, this);
    // The guide starts a challenge just as a tap on the button would, with all its checks.
    control.register(on, MsgType.guide, this.#challenge, this);
    control.register(on, MsgType.mainlineGuajia_modelWarReward, this.#flyRewards, this);
    this.jinHuaBtn.registerEvent(on);
    ReddotMgr.registerEvent(on, ReddotEnum.maoxian_youli, this.youliRed);
    ReddotMgr.registerEvent(on, UIConstEnum.baichou_haoli, this.btn_baichou.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.mainLinezjjlRed, this.btn_zhangjiereward.redImg);
  }

  /**
   * Without a next stage the old texts stay. A stage of chapter 2, type 6 and level 8 that is out
   * of reach gives 2-6 and a greyed 8级挑战. A chapter that is due comes before the other titles,
   * since it has to be announced before its first stage can be fought.
   */
  #showStage(): void {
    const stage = nextStage();
    if (!stage) return;
    this.txt_guankaName.text = `第${stage.chapter}章  ${stage.chap_name}`;
    this.txt_guankaNum.text = `${stage.chapter}-${stage.type}`;
    const isReady = isChapterDue() || isNextInReach();
    // Grey is only a look: the button still takes taps, which then lead to the level hint.
    this.btn_challenge.greyed = !isReady;
    if (isChapterDue()) this.btn_challenge.title = '下一章';
    else if (isRoadCleared()) this.btn_challenge.title = '已通关';
    else this.btn_challenge.title = isReady ? '挑 战' : `${stage.level}级挑战`;
  }

  /**
   * The order decides. A missing third pet ends the attempt; a cleared road only brings a tip, and
   * the last stage may be fought again. A due chapter is announced instead of fought, and a stage
   * out of reach leads to the view that offers quick idles.
   */
  #challenge(): void {
    if (missesThirdPet()) return;
    if (isRoadCleared()) ViewMgr.gInst().showTips('主线已全部通关，再战最后一关没有奖励');
    console.log('挑战', nextStage()?.id);
    if (isChapterDue()) announceChapter();
    else if (isNextInReach()) MainLineGuajiCtrl.gInst().sendChallenge();
    else ViewMgr.open(UIConstEnum.MainLineSugges);
  }

  /**
   * While idling is locked the figure is hidden and not filled at all.
   */
  #showFigure(): void {
    this.btn_rongrenguaji.visible = unlocks().isOpen(UIConstEnum.MainLineGuaji);
    if (!this.btn_rongrenguaji.visible) return;
    this.btn_rongrenguaji.initData();
    this.btn_rongrenguaji.initTalkText();
  }

  #hearOfIncome(): void {
    this.#showFigure();
    const { rewardStartTime } = MainLineGuajiVo.gInst().getGuajiInfo();
    // If the table says 8 hours, a start 9 hours ago lies before this moment and lets the income
    // show itself, while one 7 hours ago does not. A start of 0 or none means that nothing is
    // being idled.
    const longAgo = ServerTime.gInst().serverTime - HOUR * CommonUtils.getConstNum(LONG_IDLE);
    if (this.isShowGuajiSixin || !rewardStartTime || rewardStartTime > longAgo || this.#isCovered) return;
    // Set before the view opens, so that a further message cannot open it twice. While this view
    // is covered it stays false, and a later message may still succeed.
    this.isShowGuajiSixin = true;
    ViewMgr.open(UIConstEnum.MainLineGuaji);
  }

  /** It is told anew while the player is somewhere else. */
  get #isCovered(): boolean {
    const screens = ViewMgr.gInst();
    // One view in the tips layer is enough to count as covered, whichever it is.
    return !this.visible || screens.getViewCtByLayer(screens.tipsLayer) > 0;
  }

  #showEntries(): void {
    this.#showExpeditions();
    this.#gift.show();
    this.#offer.show();
    this.#showReward();
    if (isBare()) this.topItem.gmBt.visible = false;
  }

  /**
   * A method of its own gives registerEvent a lasting handler, and the arguments of the message do
   * not reach the function.
   */
  #showExpeditions(): void {
    showExpeditions(this);
  }

  #showReward(): void {
    showChapterReward(this.btn_zhangjiereward);
  }

  #flyRewards({ fangxiang }: { fangxiang: number }): void {
    // The same condition hides the idle figure, so nothing flies while it is not there.
    if (unlocks().isOpen(UIConstEnum.MainLineGuaji)) flyRewards(this, fangxiang);
  }
}

/**
 * Defined below the class, which is enough because only methods call it, after the module has been
 * loaded.
 */
const unlocks = () => FuncOpenCtrl.gInst();
