/*
 * Shows the idle time, the income gathered so far and the buttons that claim it or buy a quick
 * idle. What it draws comes from the shared state of MainLineGuajiVo; the buttons only send
 * requests, and the registered events bring the window up to date afterwards. Rewards, claim
 * buttons and privilege are drawn by separate methods, so that an event redraws just the parts it
 * concerns. The clock runs from open until close.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { MINUTE } from '@/core/time/duration';
import { TimeLib } from '@/core/time/TimeLib';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { askForFeed, askForReminders } from './askForReminders';
import { Constant } from './constants';
import { IdleClock } from './IdleClock';
import { MainLineGuajiCtrl } from './MainLineGuajiCtrl';
import { hasIdlePrivilege, idleModel, isPrivilegeOffered, openPrivileges, privilegeLeft } from './privilege';
import { clearedStage } from './progress';
import { quickIdlesLeft, showQuickIdle } from './showQuickIdle';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

/**
 * Key of the constant that lists the items promised before idling has begun.
 */
const FIRST_REWARDS = 101208;
/** From this stage on the privilege is offered, and a claim asks for the platform's reminders. */
const LATER = 101109;

/** What idling has earned so far, to be claimed or hurried on. */
@OrvaneViewReg(UIConstEnum.MainLineGuaji, LayerType.tipsLayer)
export class MainLineGuajiView extends component<typeof ZhuxianGuaji.MainLineGuajiView>(
  'ZhuxianGuaji',
  'MainLineGuajiView',
) {
  /**
   * Created in onConstruct, so open and close may rely on it only after construction.
   */
  #clock!: IdleClock;

  override onConstruct(): void {
    const show = (time: string) => {
      this.txt_time.title = `挂机时间:${time}`;
    };
    // The limit is given in seconds: 720 minutes in the table make 43,200.
    this.#clock = new IdleClock(show, MINUTE * CommonUtils.getConstNum(Constant.MostMinutes));
    // The free and the paid button send the same request; the price is settled by the number of
    // quick idles already used, not by the button.
    this.btn_mianfeiget.onClick(() => MainLineGuajiCtrl.gInst().CG557());
    this.btn_yuanbaoget.onClick(() => MainLineGuajiCtrl.gInst().CG557());
    this.btn_lenque.onClick(() => ViewMgr.gInst().showTips('冷却中'));
    this.btn_xinshoulingqu.onClick(() => {
      MainLineGuajiCtrl.gInst().CG555();
      askForFeed();
    });
    this.btn_lingqushouyi.onClick(() => {
      askForReminders();
      askForFeed();
      MainLineGuajiCtrl.gInst().CG555();
    });
    this.btn_openTequan.onClick(openPrivileges);
  }

  /**
   * Draws at once from the state at hand; the income asked for here arrives later and is drawn by
   * an event.
   */
  open(): void {
    // A start time of 0 means that idling has not begun, so there is no income to ask for.
    if (info().rewardStartTime) MainLineGuajiCtrl.gInst().CG561();
    // The yield of the cleared stage for one minute; the list is empty before the first win.
    const income = CommonUtils.makeItemListArr(clearedStage()?.regular ?? []);
    this.list_shouyi.show(income, (row, item) => row.setData(item));
    this.#showRewards();
    this.#showButtons();
  }

  close(): void {
    // A clock left running would keep writing its time into the closed window.
    this.#clock.stop();
    if (GuideCtrl.gInst().step) GuideCtrl.gInst().updateGuide();
  }

  /**
   * Called with true and false for the same handlers, so each pair of event and method must stay
   * identical for both.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.mainlineGuajiguanka_update, this.#showButtons, this);
    control.register(on, MsgType.mainlineGuajiguanka_kuaisuguaji, this.#showButtons, this);
    control.register(on, MsgType.tequan_update, this.#showButtons, this);
    control.register(on, MsgType.mainlineGuajia_kuaisuguajiViewReward, this.#showRewards, this);
  }

  /**
   * Before the first win it shows the promised items instead of earned ones. It ends with the
   * claim buttons, since their page depends on the same start time.
   */
  #showRewards(): void {
    const { rewardStartTime, guajiReward = [] } = info();
    const rewards = rewardStartTime
      ? CommonUtils.makeItemListArr(guajiReward)
      : CommonUtils.getConstItems(FIRST_REWARDS);
    this.rewardList.show(rewards, (cell, item) => cell.setData(item));
    this.noneLb.visible = !rewards.length;
    this.#clock.start();
    this.#showClaims();
  }

  #showButtons(): void {
    this.#showClaims();
    this.#showPrivilege();
  }

  /**
   * Sets the price, the number of quick idles left and the page of claim buttons from the current
   * state.
   */
  #showClaims(): void {
    const price = CommonUtils.makeItemListArr(showQuickIdle(this.c2, this.btn_yuanbaoget));
    // Green when the player can pay the price, red when he cannot.
    const color = CommonUtils.checkCost(price) ? ColorUtil.GREED1 : ColorUtil.RED1;
    // A free quick idle has an empty price list, which leaves the title without a number.
    this.btn_yuanbaoget.title = StringUtil.formatColorString(String(price[0]?.count ?? ''), color);
    // With no quick idle used today the text announces the free one; from the first use on it
    // tells how many remain.
    this.txt_reminCount.text = info().fastOnHookTimes ? quickIdlesLeft() : '今日免费1次';
    // With the table's limit of 1010, stage 1009 shows 'running' and stage 2006 shows 'later';
    // without a start time the stage does not matter.
    if (!info().rewardStartTime) this.c3.selectedPage = 'before';
    else this.c3.selectedPage = isLater() ? 'later' : 'running';
  }

  /**
   * Having the privilege counts only while it is offered. The group with the offer also waits for
   * the later stages, whereas the page of c1 does not.
   */
  #showPrivilege(): void {
    const isActive = isPrivilegeOffered() && hasIdlePrivilege();
    this.tqGroup.visible = isPrivilegeOffered() && isLater();
    if (!isPrivilegeOffered()) this.c1.selectedPage = 'hidden';
    else this.c1.selectedPage = isActive ? 'privileged' : 'ordinary';
    this.com_war.setLiHui({ id: idleModel() });
    // Without an active privilege the time left is 0, which clears the text.
    const left = isActive ? privilegeLeft() : 0;
    this.txt_tequanTime.text = left ? TimeLib.getTimeFormatDay(left, 1) : '';
  }
}

/**
 * Looks the state up at each call, so handlers never work with a copy kept from an earlier draw.
 */
const info = () => MainLineGuajiVo.gInst().getGuajiInfo();
const isLater = () => MainLineGuajiVo.gInst().getCurGuankaId() >= CommonUtils.getConstNum(LATER);
