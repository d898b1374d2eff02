/*
 * Draws one offer as free, paid or sold out. setData keeps the offer and the activity for the free
 * button's handler, while a paid offer hands its product to buyBtn.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { countText } from './countText';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const events = () => KaiFuQingDianCtrl.gInst();

/** An offer that can be had so many times. */
export class XinFuTeHuiItem extends component<typeof KaiFuQingDian.XinFuTeHuiItem>(
  'KaiFuQingDian',
  'XinFuTeHuiItem',
) {
  #offer!: Row<'xfth_240'>;
  #activity = 0;

  override onConstruct(): void {
    this.freeBtn.onClick(() => events().CS_22001(this.#activity, this.#offer.bh));
  }

  setData(offer: Row<'xfth_240'>, activity: number): void {
    this.#offer = offer;
    this.#activity = activity;
    const { bh, name, gmcs, czsp, reward, bm } = offer;
    // No entry means nothing taken yet. With a limit of 3 and one taken, 2 are left and the name
    // ends in 2/3.
    const left = gmcs - (events().thData.get(bh) ?? 0);
    if (left <= 0) this.c1.selectedPage = 'soldOut';
    else this.c1.selectedPage = czsp ? 'paid' : 'free';
    this.nameLb.text = `${name}${countText(left, gmcs)}`;
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.badge.visible = bm > 0 && left > 0;
    this.freeBtn.checkNotice = true;
    // A free offer has czsp 0 and no product to set; its buyBtn stays hidden.
    if (czsp) this.buyBtn.setProduct(czsp);
  }
}
