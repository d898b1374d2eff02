/*
 * Draws one pack of the list from its table row and the number already bought. That number and the
 * product id pick the page; the texts, goods and buttons are then filled in.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as XianShiAct from './XianShiAct.pkg';

/** A pack that can be bought so many times. */
export class XianShiZhiGouItem extends component<typeof XianShiAct.XianShiZhiGouItem>(
  'XianShiAct',
  'XianShiZhiGouItem',
) {
  setData({ lbmz, xgcs, czsp, reward }: Row<'xszg_236'>, bought: number): void {
    // Checked first, so a used-up pack shows as sold out whether or not it has a product.
    if (bought >= xgcs) this.stateCtrl.selectedPage = 'soldOut';
    else this.stateCtrl.selectedPage = czsp ? 'money' : 'free';
    // A count above the limit shows as 0 left: 3 bought of 2 gives 0/2.
    this.desLb.text = `${lbmz}(${HtmlUtil.font(Math.max(0, xgcs - bought), ColorUtil.GREED1)}/${xgcs})`;
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.freeBt.checkNotice = true;
    // A pack without a product has no price to set.
    if (!czsp) return;
    this.buyBt.setProduct(czsp);
    this.costLb.text = `+${CommonUtils.getVipExp(czsp)}`;
  }
}
