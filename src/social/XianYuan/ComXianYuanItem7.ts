/*
 * Draws a ring's row with its item, description and gifts. It keeps no state: the caller says at
 * each draw whether the ring is chosen.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { itemOfRing } from './rings';
import type * as XianYuan from './XianYuan.pkg';

/** A ring to give, ticked when it is chosen. */
export class ComXianYuanItem7 extends component<typeof XianYuan.ComXianYuanItem7>(
  'XianYuan',
  'ComXianYuanItem7',
) {
  setData({ bh, ms, reward }: Row<'xyyjxz_270'>, isChosen: boolean): void {
    const item = itemOfRing(bh);
    this.txt_desc.text = ms;
    this.nameLb.text = item?.cfg?.name;
    if (item) this.costLb.setData(item);
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, gift) => cell.setData(gift));
    // Set at every draw, so a row reused for another ring loses the old tick.
    this.boxBtn.selected = isChosen;
  }
}
