/*
 * Shows one good with its price and a check box, and passes each change of the box to ShopCtrl,
 * which builds the shop's full list of choices from it.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Shop from './Shop.pkg';
import { ShopCtrl } from './ShopCtrl';

const AMOUNT_ALONE = '{1}';

/** A good that the player may choose to have bought. */
export class ShopBuyTipsItem extends component<typeof Shop.ShopBuyTipsItem>('Shop', 'ShopBuyTipsItem') {
  #good!: Row<'fssp_214'>;

  override onConstruct(): void {
    this.checkBt.onClick(() => {
      ShopCtrl.gInst().send1187(this.#good.shop, this.#good.id, this.checkBt.selected);
    });
  }

  setData(good: Row<'fssp_214'>): void {
    this.#good = good;
    const vo = ItemVo.create(good.item, good.num);
    const [price] = CommonUtils.makeItemListArr(good.cost);
    this.grid.setData(vo);
    this.nameLb.text = vo.cfg?.name;
    this.nameLb.color = ColorUtil.ofQuality(vo.quality);
    this.costLb.setData(price, AMOUNT_ALONE);
    // isChosen looks first at lists still waiting for an answer, so a redraw in between does not
    // undo the player's latest tick.
    this.checkBt.selected = ShopCtrl.gInst().isChosen(good);
  }
}
