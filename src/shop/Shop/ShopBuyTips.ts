/*
 * Shows a dialog in which the player picks the goods of one shop to be bought by themselves. It
 * opens with the shop's row, keeps only the id, and draws again from ShopCtrl on each shop_update.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Shop from './Shop.pkg';
import { ShopCtrl } from './ShopCtrl';

/** Which goods of a shop are bought by themselves. */
@OrvaneViewReg(UIConstEnum.shop_auto_buy, LayerType.tipsLayer)
export class ShopBuyTips extends component<typeof Shop.ShopBuyTips>('Shop', 'ShopBuyTips') {
  #shopId = 0;

  open({ id }: Row<'fslx_214'>): void {
    this.#shopId = id;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.shop_update, this.#draw, this);
  }

  #draw(): void {
    const { shopData } = ShopCtrl.gInst();
    this.c1.selectedIndex = shopData[this.#shopId]?.auto ?? 0;
    // These are the shop's goods from the table, not just the slots shown now, so one can be
    // chosen before it turns up.
    const goods = ShopCtrl.gInst().getitemData(this.#shopId);
    this.list.show(goods, (row, good) => row.setData(good));
  }
}
