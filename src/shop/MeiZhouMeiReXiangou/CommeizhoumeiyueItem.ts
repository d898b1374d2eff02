/*
 * Draws one pack of the list: its name with the count taken, its rewards, and the button or
 * sold-out text that its state calls for. The row keeps the id of the pack it shows now, so the
 * click handler that is set once at construction asks for the right pack after the row is filled
 * with another.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as MeiZhouMeiReXiangou from './MeiZhouMeiReXiangou.pkg';
import { MeiZhouMeiReXiangouCtrl } from './MeiZhouMeiReXiangouCtrl';
import type { ShownGift } from './MeiZhouMeiReXiangouVo';

/** A pack that can be had so many times a week or a month. */
export class CommeizhoumeiyueItem extends component<typeof MeiZhouMeiReXiangou.CommeizhoumeiyueItem>(
  'MeiZhouMeiReXiangou',
  'CommeizhoumeiyueItem',
) {
  #id = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => MeiZhouMeiReXiangouCtrl.gInst().CG10171(this.#id));
  }

  setData({ giftId, buyNum, LingquState, row: { name, xgcs, czsp, reward } }: ShownGift): void {
    this.#id = giftId;
    const taken = StringUtil.formatColorString(String(buyNum), ColorUtil.GREEN);
    this.txt_desc.text = StringUtil.format1('%s(可购买：%s/%s)', name, taken, xgcs);
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    // The numbers of PackState follow the pages of c1: 0 free, 1 paid, 2 soldOut.
    this.c1.selectedIndex = LingquState;
    this.btn_lingqu.checkNotice = true;
    if (czsp) this.btn_weiwanchen.setProduct(czsp);
  }
}
