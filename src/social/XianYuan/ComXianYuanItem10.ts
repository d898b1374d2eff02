import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as XianYuan from './XianYuan.pkg';

/** What somebody gets for a gift, and whether he has claimed it. */
export class ComXianYuanItem10 extends component<typeof XianYuan.ComXianYuanItem10>(
  'XianYuan',
  'ComXianYuanItem10',
) {
  /** The goods stand in the table of constants. */
  setData(goods: number, isBought: boolean, isClaimed: boolean): void {
    this.list_reward.show(CommonUtils.getConstItems(goods), (cell, item) => cell.setData(item));
    const claimable = isClaimed ? 'taken' : 'ready';
    this.c1.selectedPage = isBought ? claimable : 'open';
    this.btn_lingqu.checkNotice = isBought && !isClaimed;
  }
}
