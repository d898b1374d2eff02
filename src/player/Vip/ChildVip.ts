/*
 * Shows the VIP levels as tabs, with the privileges and the gift of the selected one, and a
 * countdown beside them. The index of a tab is the VIP level itself, so the selection serves as
 * the key into the tables and as the argument of the claim. Opening selects the player's level, a
 * tap redraws only what belongs to the selection, and the VIP events redraw everything.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { privilegesOf } from './privilegesOf';
import { showVipProgress } from './showVipProgress';
import type * as Vip from './Vip.pkg';
import { VipCtrl } from './VipCtrl';

/** The VIP levels, what they bring and the gifts that belong to them. */
@panel(UIConstEnum.vip)
export class ChildVip extends component<typeof Vip.ChildVip>('Vip', 'ChildVip') {
  /**
   * When it runs out it starts itself again through #awaitNewBox, so the countdown goes on for as
   * long as the screen is open.
   */
  readonly #countdown = new Countdown(
    (seconds) => {
      this.timeLb.text = DateUtil.formatUsedTime(seconds);
    },
    () => this.#awaitNewBox(),
  );

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#drawLevel, this);
    this.freeBt.on(UIEvent.CLICK, this.#claim, this);
    this.buyBt.on(UIEvent.CLICK, this.#buy, this);
    this.boxBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.vip_reward));
  }

  open(): void {
    CommonManager.setBg(this.bg, 'vipBg');
    showScenery({ spineComp: this.spineComp }, UIConstEnum.vip);
    // Tabs count from 0, so with 11 levels the last index is 10, and a player at level 12 is shown
    // tab 10.
    const shown = Math.min(this.#level, VipCtrl.gInst().getVipCfgData().length - 1);
    // The selection has to be set before drawing, because #drawLevel reads it to choose the
    // privileges and the gift.
    this.list.selectedIndex = shown;
    this.#draw();
    this.list.scrollTo(shown);
    this.#awaitNewBox();
  }

  /**
   * Unlike open, this leaves the selection alone, so the player stays on the level being looked
   * at.
   */
  refresh(): void {
    this.#draw();
    this.#awaitNewBox();
  }

  close(): void {
    // Without this the countdown would go on writing to a closed screen and restart itself at its
    // end.
    this.#countdown.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.vip_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.vip_level_update, this.#draw, this);
  }

  get #level(): number {
    return RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
  }

  #draw(): void {
    showVipProgress(this);
    const levels = VipCtrl.gInst().getVipCfgData();
    this.list.show(levels, (tab, level) => tab.setData(level, this.#level));
    this.boxBt.checkNotice = !VipCtrl.gInst().isDraw;
    this.#drawLevel();
  }

  /** What the selected level brings. */
  #drawLevel(): void {
    const selected = this.list.selectedIndex;
    this.namelb.text = `${selected}级 至尊特权`;
    const privileges = privilegesOf(selected);
    this.tqList.show(privileges, (row, privilege) => row.setData(privilege));
    const gift = CommonUtils.makeItemListArr(rowIn(Config.zzvip_224, selected).reward);
    this.rewardList.show(gift, (cell, item) => cell.setData(item));
    this.#drawButtons(selected);
  }

  #drawButtons(selected: number): void {
    const store = VipCtrl.gInst();
    const isTaken = store.giftData.includes(selected);
    // A player at level 3 can still take the gift of level 2, but for level 4 neither button
    // shows.
    const isWaiting = this.#level >= selected && !isTaken;
    const cost = rowIn(Config.zzvip_224, selected).cost;
    this.drawImg.visible = isTaken;
    // The cost decides between the two buttons, so at most one is visible: an empty cost means the
    // gift is free, any other means it is bought.
    this.freeBt.visible = isWaiting && !cost.length;
    this.freeBt.checkNotice = true;
    this.buyBt.visible = isWaiting && cost.length > 0;
    this.buyBt.checkNotice = store.isFreeVipLev(selected);
    this.buyBt.setCost(cost);
  }

  #awaitNewBox(): void {
    this.#countdown.startUntil(DateUtil.get8Hourse());
  }

  #claim(): void {
    VipCtrl.gInst().CS_30801(this.list.selectedIndex);
  }

  /**
   * Buying sends the same request as claiming; the only difference is that the player's means are
   * checked first.
   */
  #buy(): void {
    const cost = rowIn(Config.zzvip_224, this.list.selectedIndex).cost;
    if (CommonUtils.canPay(cost, true)) this.#claim();
  }
}
