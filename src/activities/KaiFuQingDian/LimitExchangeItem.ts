/*
 * Shows one exchange with its goods, its price and the times it was used, and requests it on a
 * tap. Drawing keeps the ids that the request needs. The tap trusts the greyed state left by the
 * last drawing, so the row must be drawn again after each exchange.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

/** What can be had for tokens, so many times. */
export class LimitExchangeItem extends component<typeof KaiFuQingDian.LimitExchangeItem>(
  'KaiFuQingDian',
  'LimitExchangeItem',
) {
  #id = 0;
  #activity = 0;

  override onConstruct(): void {
    this.exchangeBtn.onClick(this.#exchange, this);
  }

  setData({ bh, reward, cost, dhcs, cz }: Row<'xsdh_243'>, times: number, activity: number): void {
    this.#id = bh;
    this.#activity = activity;
    const [gain] = CommonUtils.makeItemListArr(reward);
    const [price] = CommonUtils.makeItemListArr(cost);
    if (!price) return;
    const held = CommonUtils.getItemCount(Number(price.id));
    this.rewardGrid.setData(gain);
    this.costGrid.setData(price);
    this.costGrid.numLb.visible = false;
    this.costGrid.foot.selectedIndex = 0;
    this.needLb.text = `${held}/${price.count}`;
    this.limitLb.text = `本期兑换：${times}/${dhcs}`;
    this.badge.visible = cz > 0;
    this.exchangeBtn.greyed = times >= dhcs;
    // With 130 tokens, a price of 60 and a limit of 2 there is a notice; after two exchanges 10
    // are left and the button is grey.
    this.exchangeBtn.checkNotice = held >= price.count && times < dhcs;
  }

  #exchange(): void {
    if (this.exchangeBtn.greyed) ViewMgr.gInst().showTips('兑换次数已达上限！');
    else KaiFuQingDianCtrl.gInst().CS_22201(this.#activity, this.#id);
  }
}
