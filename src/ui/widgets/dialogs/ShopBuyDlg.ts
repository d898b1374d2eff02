/*
 * Presents goods with a number to choose and a price that follows it. `open` stores the order and
 * starts the stepper, whose changes reach `#choose`, which keeps the number and redraws the price.
 * `#buy` works out the price again from that number, and reports the purchase only if the check
 * passes. Goods that are sold out can be looked at, but their number and price are 0.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';
import { checkCost, getItemCount } from '../common/costs';
import { type BuyOrder, shopBuy } from '../common/dialogs';

/** Asks how many of a thing to buy, and checks that the player can pay. The caller buys. */
@OrvaneViewReg(UIConstEnum.shop_buy, LayerType.tipsLayer)
export class ShopBuyDlg extends component<typeof Common.ShopBuyDlg>('Common', 'ShopBuyDlg') {
  static readonly show = shopBuy;

  #order: BuyOrder | null = null;
  /**
   * The number that is paid for. It can be 0, which the stepper itself does not show.
   */
  #count = 0;

  override onConstruct(): void {
    this.ok_btn.on(UIEvent.CLICK, this.#buy, this);
    this.close_btn.on(UIEvent.CLICK, this.#leave, this);
    // The listener stays for the life of the dialog; `#choose` ignores changes without an order.
    this.numComp.on(UIEvent.CHANGED, () => this.#choose(Math.trunc(this.numComp.value)));
  }

  open(order?: BuyOrder): void {
    if (!order) return;
    // Stored before the stepper starts, because its events lead to `#choose`, which reads the
    // order.
    this.#order = order;
    const { itemMaxCount, text, content } = order;
    this.baseBg.title = order.title || '购买商品';
    this.state.selectedIndex = text ? 1 : 0;
    this.max_desc.text = text;
    this.c1.selectedIndex = content ? 1 : 0;
    this.contentLb.text = content;
    this.#showGoods(order);
    this.numComp.onShow({ minValue: 1, maxValue: itemMaxCount, value: 1 });
    // Needed after `onShow` for two reasons: a stepper that already stood at 1 raises no event,
    // and with nothing left it stands at 1 while the price has to be 0.
    this.#choose(itemMaxCount > 0 ? 1 : 0);
  }

  close(): void {
    this.numComp.onHide();
    // Also runs after a purchase, following `onOK`.
    this.#order?.onClose?.run();
  }

  #showGoods({ vo, showHave = false }: BuyOrder): void {
    this.item.setData(vo);
    this.nameTxt.text = vo.cfg?.name;
    const item = vo instanceof ItemVo ? vo : null;
    // Goods that are no item, and qualities without a colour, fall back to the default text
    // colour.
    this.nameTxt.color = (item && ColorUtil.color1[item.quality]) ?? ColorUtil.TEXT;
    this.descTxt.text = item?.cfg?.miaoshu;
    this.item_count.visible = showHave;
    this.item_count.text = `当前拥有：${getItemCount(Number(vo.id))}`;
  }

  #choose(count: number): void {
    this.#count = count;
    // {1} leaves just the price, without the amount held.
    if (this.#order) this.priceLb.setData(priceOf(this.#order, count), '{1}');
  }

  #buy(): void {
    const order = this.#order;
    if (!order) return;
    if (order.itemMaxCount <= 0) ViewMgr.gInst().showTips('购买次数不足');
    else if (checkCost(priceOf(order, this.#count), true)) {
      order.onOK?.runWith(this.#count);
      this.#leave();
    }
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.shop_buy);
  }
}

function priceOf({ moneyId, labelCount }: BuyOrder, count: number): ItemVo {
  // Three pieces at 20 give an item with the count 60; a count of 0 gives a price of 0.
  return ItemVo.create(moneyId, labelCount * count);
}
