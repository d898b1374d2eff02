import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as SkinShop from './SkinShop.pkg';
import { SkinZgCtrl } from './SkinZgCtrl';

/** Sells skins of pets, more of them as the server grows older. */
@panel(UIConstEnum.skin_shop)
export class SkinShopView extends component<typeof SkinShop.SkinShopView>('SkinShop', 'SkinShopView') {
  open(): void {
    showScenery({ bg: this.bg }, UIConstEnum.skin_shop);
    const skinId = Config.h_124[UIConstEnum.skin_shop]?.lhid;
    if (skinId) this.spineComp.setData({ id: 0, skinId });
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.skin_zhigou_update, this.#draw, this);
  }

  #draw(): void {
    const shop = SkinZgCtrl.gInst();
    this.list.show(shop.getShopCfgData(), (card, offer) => card.setData(offer, shop.shopData[offer.id] ?? 0));
  }
}
