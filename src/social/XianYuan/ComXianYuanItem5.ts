/*
 * Draws one ring from its table row, with its gifts, price and state, and sends the request to
 * claim or buy it. setData remembers the ring's number, which both buttons read when clicked.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { canGive, itemOfRing } from './rings';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { RingState, XianYuanVo } from './XianYuanVo';

/** A ring: to claim what comes with it, to buy it, or owned. */
export class ComXianYuanItem5 extends component<typeof XianYuan.ComXianYuanItem5>(
  'XianYuan',
  'ComXianYuanItem5',
) {
  #ring = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => XianYuanCtrl.gInst().CG31947(this.#ring));
    this.btn_up.onClick(() => {
      // No request to buy is sent unless canGive accepts the ring.
      if (canGive(this.#ring)) XianYuanCtrl.gInst().CG31949(this.#ring);
    });
  }

  setData({ bh, ms, reward }: Row<'xyyjxz_270'>): void {
    this.#ring = bh;
    const state = XianYuanVo.gInst().getjiezhiUplevState(bh);
    const price = itemOfRing(bh);
    this.txt_desc.text = ms;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    // The state is also the page index, so RingState and the pages of c1 must stay in step.
    this.c1.selectedIndex = state;
    this.btn_lingqu.checkNotice = state === RingState.Ready;
    if (price) this.costLb.setData(price);
  }
}
