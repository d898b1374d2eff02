/*
 * Shows the prizes for one band of places.
 */
import { showPlace, showPlaceNumber } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { prizesIn } from './prizesIn';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** What some places bring. */
export class WanJieBaZhuRewardItem extends component<typeof WanJieBaZhu.WanJieBaZhuRewardItem>(
  'WanJieBaZhu',
  'WanJieBaZhuRewardItem',
) {
  setData(row: Row<'wjbzqf_256'>): void {
    // The band is the first pair in `pm`; an empty list falls back to 0 and 0.
    const [[first, last] = [0, 0]] = row.pm;
    // A band of 1 to 1 is drawn as the single place 1, one of 4 to 8 as the text 4-8.
    const show = first === last ? showPlace : showPlaceNumber;
    show(this, first, `${first}-${last}`);
    this.list.show(CommonUtils.makeItemListArr(prizesIn(row)), (cell, item) => cell.setData(item));
  }
}
