import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CDController } from '@/ui/framework/helpers/CDController';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { pictureAt } from '@/ui/widgets/pets/petMarks';
import type * as SkinShop from './SkinShop.pkg';

/** A skin in the shop, with what comes along. */
export class SkinShopItem extends component<typeof SkinShop.SkinShopItem>('SkinShop', 'SkinShopItem') {
  #offer!: Row<'pfsc_613'>;

  override onConstruct(): void {
    this.buyBtn.on(UIEvent.CLICK, this.#rest, this);
    this.boxBtn.onClick(this.#showRewards, this);
  }

  setData(offer: Row<'pfsc_613'>, bought: number): void {
    const { time, bq, xg, pfid, card, name, yishou, cz } = offer;
    this.#offer = offer;
    this.visible = GlobalCtrl.gInst().openDays >= time;
    if (!this.visible) return;
    this.tagCtrl.selectedIndex = bq;
    this.buyCtrl.selectedPage = bought >= xg ? 'soldOut' : 'forSale';
    const { pz, dyys } = rowIn(Config.yspf_209, pfid);
    this.viewImg.url = pictureAt(`view${rowIn(Config.yishou_209, dyys).zhenying}`);
    CommonManager.setHeroCardUrl(this.frameImg, pz);
    CommonManager.setHeroCardUrl(this.cardImg, card);
    CommonManager.setActivityBgUrl(this.nameImg, name);
    this.petLb.text = yishou;
    this.buyBtn.setProduct(cz);
  }

  /** The pause gives the button back its former title, which may be another offer's by then. */
  #rest(): void {
    const drawPrice = () => this.buyBtn.setProduct(this.#offer.cz);
    CDController.startCDOnce(this.buyBtn, undefined, false, undefined, Handler.create(this, drawPrice));
  }

  #showRewards(): void {
    const { reward1, reward2 } = this.#offer;
    ViewMgr.open(UIConstEnum.skin_shop_reward, CommonUtils.makeItemListArr([...reward1, ...reward2]));
  }
}
