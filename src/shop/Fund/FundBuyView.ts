/*
 * Shows one offer at a time: its name, two lists of rewards and a button with the price. Opening
 * stores the product id, and the button sends that id as an order and closes the window. While it
 * is open, each change of the funds refreshes it.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Fund from './Fund.pkg';
import type { FundOffer } from './FundOffer';

/** Tells what a fund brings, and sells it. */
@OrvaneViewReg(UIConstEnum.fund_Buy, LayerType.tipsLayer)
export class FundBuyView extends component<typeof Fund.FundBuyView>('Fund', 'FundBuyView') {
  declare base: ViewFguiBase;
  #product = 0;

  /**
   * Turns away an offer that is already bought; this also closes the window when payment arrives
   * by another way.
   */
  static checkOpen({ isBought }: FundOffer): boolean {
    return !isBought;
  }

  override onConstruct(): void {
    // Set once, while open() may run many times; the product is therefore read at the click.
    this.buyBtn.onClick(() => {
      RoleCtrl.gInst().CS_135(this.#product);
      ViewMgr.close(UIConstEnum.fund_Buy);
    });
  }

  open({ name, reward1, reward2, chargeId }: FundOffer): void {
    this.#product = chargeId;
    this.nameLb.text = name;
    this.list1.show(reward1, (cell, item) => cell.setData(item));
    this.list2.show(reward2, (cell, item) => cell.setData(item));
    this.laterLb.visible = !reward1.length;
    this.buyBtn.title = `${CommonUtils.getPrice(chargeId)}元购买`;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fund, this.base.refresh, this.base);
  }
}
