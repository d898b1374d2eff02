import { showPlace, showPlaceNumber } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** What some places bring. */
export class WanJieBaZhuRewardItem extends component<typeof WanJieBaZhu.WanJieBaZhuRewardItem>(
  'WanJieBaZhu',
  'WanJieBaZhuRewardItem',
) {
  setData({ pm: [[first, last] = [0, 0]], reward1, reward_c }: Row<'wjbzqf_256'>): void {
    const show = first === last ? showPlace : showPlaceNumber;
    show(this, first, `${first}-${last}`);
    const reward = reward1.length ? reward1 : reward_c;
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
