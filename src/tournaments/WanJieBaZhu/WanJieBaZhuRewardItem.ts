import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

const MEDALS = 3;

/** What some places bring. */
export class WanJieBaZhuRewardItem extends component<typeof WanJieBaZhu.WanJieBaZhuRewardItem>(
  'WanJieBaZhu',
  'WanJieBaZhuRewardItem',
) {
  setData({ pm: [[first, last] = [0, 0]], reward1, reward_c }: Row<'wjbzqf_256'>): void {
    const hasMedal = first === last && first <= MEDALS;
    this.c1.selectedPage = hasMedal ? 'medal' : 'text';
    if (hasMedal) CommonManager.setRankIcon(this.rankImg, first);
    this.rankLb.text = `${first}-${last}`;
    const reward = reward1.length ? reward1 : reward_c;
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
