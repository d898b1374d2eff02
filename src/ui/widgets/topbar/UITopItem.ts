/*
 * Shows the player and two currencies, and leads on when tapped. The host screen calls open or
 * setData, which store the system, draw once through updateShow and then switch the listeners on;
 * close switches them off. updateShow asks currenciesOf for the pair and keeps it in moneyId0 and
 * moneyId1, which the later partial updates and the tap handlers read. Events then redraw either
 * the whole bar or just the part that changed.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { EventUtil } from '@/core/utils/EventUtil';
import { StringUtil } from '@/core/utils/StringUtil';
import { findInstance } from '@/layer/classes';
import type { Listener } from '@/layer/events/Emitter';
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import type { UIObject } from '@/layer/tree/UIObject';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { IconBtn } from '../buttons/IconBtn';
import type * as Common from '../Common.pkg';
import { getItemCount } from '../common/costs';
import { isIosHide } from '../common/hostText';
import { currenciesOf } from './currenciesOf';
import { goForMore } from './goForMore';

/** The bar across the top of most screens. */
export class UITopItem extends component<typeof Common.UITopItem>('Common', 'UITopItem') {
  sysId: number | undefined;
  arg: number | undefined;
  moneyId0: number = AttrNameConst.xian_yu;
  moneyId1: number = AttrNameConst.ling_shi;

  /**
   * The methods stand here unbound; registerEvent hands over the bar as the context. Switching off
   * thus names the very same functions as switching on did.
   */
  readonly #heard: readonly (readonly [event: string, listener: Listener])[] = [
    [MsgType.msg_bag_item_update, this.updateShow],
    [MsgType.update_role_attribute, this.updateShow],
    [MsgType.vip_level_update, this.updateVipLev],
    [MsgType.Setting_ChangeNameComplete, this.changeNameComplete],
    [MsgType.Setting_ChangeZhuanbanComplete, this.updatehead],
    [MsgType.jinhua_update, this.updatejinHua],
    [MsgType.youli, this.updateMoney1],
    [MsgType.treasureHunt_chui, this.updateMoney1],
    [MsgType.faxian_choujiang, this.updateMoney1],
    [MsgType.hundunAct_update, this.updateMoney1],
    [MsgType.gm_show_or_hide, this.showOrHideGm],
    [MsgType.jbp, this.updateMoneyRed],
  ];

  override onConstruct(): void {
    this.gmBt.visible = LoginParams.gInst().isShowGm;
    this.vipBtn.visible = !isIosHide();
  }

  open(sysId?: number): void {
    this.sysId = sysId;
    this.updateShow();
    // This comes after drawing and can only hide the button. A later gm_show_or_hide event still
    // toggles it while the bar is open.
    this.HideGmBtn();
    this.registerEvent(true);
  }

  /** For screens that count something of their own; without a system, the two main currencies. */
  setData(sysId?: number, arg?: number): void {
    // Screens may call this on a bar that is already listening, with a new arg for instance.
    // Switching off first keeps on and off in turn however often it is called.
    this.registerEvent(false);
    this.sysId = sysId;
    this.arg = arg;
    this.updateShow();
    this.registerEvent(true);
  }

  close(): void {
    this.registerEvent(false);
  }

  registerEvent(on: boolean): void {
    for (const [event, listener] of this.#heard) GameWorld.control.register(on, event, listener, this);
    const buttons: readonly (readonly [UIObject, Listener])[] = [
      [this.imgBt0, this.#tapMoney0],
      [this.imgBt1, this.#tapMoney1],
      [this.vipBtn, this.#tapVip],
      [this.gmBt, this.#tapGm],
      [this.head, this.#tapHead],
    ];
    // The same call serves both directions, so a button added to the list is released by close as
    // well.
    for (const [button, listener] of buttons) EventUtil.register(on, button, EventUtil.TOUCH, listener, this);
    ReddotMgr.gInst().registerEvent(on, UIConstEnum.vip, this.vipBtn.redImg);
    ReddotMgr.gInst().registerEvent(on, UIConstEnum.ZhuangBan, this.head.redImg);
  }

  updateShow(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    const currencies = currenciesOf(this.sysId, this.arg);
    // Without a role or a pair nothing is touched: the old ids, amounts and name stay. That
    // happens, for example, when a draw screen opens the bar before it has passed its arg.
    if (!role || !currencies) return;
    // The ids must be set before the lines below, since showMoney and updateMoneyRed work from
    // them.
    [this.moneyId0, this.moneyId1] = currencies;
    showMoney(this.moneyBt0, this.moneyLb0, this.moneyId0);
    showMoney(this.moneyBt1, this.moneyLb1, this.moneyId1);
    this.nameLb.text = role.name;
    this.powerLb.text = StringUtil.convertNumber(role.totalStrendth);
    this.updatehead();
    this.updateVipLev();
    this.updatejinHua();
    this.updateMoneyRed();
  }

  updateMoney1(): void {
    // Redraws the second amount alone; the pair itself is not chosen anew, so the id from the last
    // updateShow still counts.
    this.moneyLb1.text = amountOf(this.moneyId1);
  }

  updateMoneyRed(): void {
    const isLit = ReddotMgr.gInst().getValue(ReddotEnum.UITopItem) > 0;
    // The dot belongs to ling_shi, so a lit value is not enough. With the pair xian_yuan and
    // ling_yuan it stays hidden even at a value of 1.
    this.redImg1.visible = isLit && this.moneyId1 === AttrNameConst.ling_shi;
  }

  updatehead(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) this.head.setData(role.icon, role.frame, role.level);
  }

  updateVipLev(): void {
    // Before the role is known the level reads 0.
    this.vipBtn.title = RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
  }

  updatejinHua(): void {
    CommonManager.setJinHuaUrl(this.jinHuaImg, RoleCtrl.gInst().getRoleInfo()?.militaryRank ?? 1);
  }

  changeNameComplete(name?: string): void {
    // The event may come with an empty name or none; the label then keeps the one it has.
    if (name) this.nameLb.text = name;
  }

  showOrHideGm(): void {
    this.gmBt.visible = !this.gmBt.visible;
  }

  HideGmBtn(): void {
    if (findInstance('GmCtrl')?.GMYingChangGM) this.gmBt.visible = false;
  }

  #tapMoney0(): void {
    // While the tutorial forces a step, this tap and those on the other currency, the VIP button
    // and the GM button do nothing.
    if (!isGuided()) goForMore(this.moneyId0);
  }

  #tapMoney1(): void {
    if (!isGuided()) goForMore(this.moneyId1);
  }

  #tapVip(): void {
    if (!isGuided()) ViewMgr.open(UIConstEnum.vip);
  }

  #tapGm(): void {
    if (!isGuided()) ViewMgr.open(UIConstEnum.GM);
  }

  #tapHead(): void {
    // The portrait has no such check, so the settings can be reached even during a forced step.
    ViewMgr.open(UIConstEnum.SettingMain);
  }
}

function showMoney(icon: IconBtn, label: UIText, id: number): void {
  // An item without a row or without an icon falls back to its own id as the picture.
  icon.setData(ItemVo.create(id).cfg?.icon ?? id);
  label.text = amountOf(id);
}

function amountOf(id: number): string {
  // The 1 asks for one decimal in shortened amounts: 123456 reads 12.3万, while 99999 is still
  // written out.
  return StringUtil.convertNumber(getItemCount(id), 1);
}

/** Whether the tutorial insists on a step. */
function isGuided(): boolean {
  return findInstance('GuideCtrl')?.isQiangzhi ?? false;
}
