/*
 * Offers the further round of whichever announced event it is opened for, with one class
 * registered under both pop-up ids. Opening depends on the event still running; then the event's
 * row gives the rewards to show and the product to sell.
 */
import { isStillOn } from '@/activities/container/isStillOn';
import { runningNow } from '@/activities/container/runningNow';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as TianMing from './TianMingQianChou.pkg';

/** Sells another round of draws. */
@OrvaneViewReg(UIConstEnum.TianMingQianChou_BuyTips, LayerType.tipsLayer)
@OrvaneViewReg(UIConstEnum.FuYunQianChou_BuyTips, LayerType.tipsLayer)
export class TianMingQianChouBuyTipsView extends component<typeof TianMing.TianMingQianChouBuyTipsView>(
  'TianMingQianChou',
  'TianMingQianChouBuyTipsView',
) {
  declare base: ViewFguiBase;

  static checkOpen(id: UIConstEnum): boolean {
    return isStillOn(runningNow(id));
  }

  override onConstruct(): void {
    // Closes on the tap itself, without waiting for the payment to go through.
    this.btn_chongzhi.on(UIEvent.CLICK, () => this.base.closeView());
  }

  open(id: number): void {
    // The id is the event's, not the pop-up's: tmqc_252 has its rows by event.
    const { reward, czid } = rowIn(Config.tmqc_252, id);
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.btn_chongzhi.setProduct(czid, '元购买');
  }
}
