import { showPlace } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';

/** From here on all others share a reward. */
const LAST_NAMED = 100;

/** What a place, or a range of places, brings. */
export class JuBaoHaoLiRewardItem extends component<typeof KaiFuQingDian.JuBaoHaoLiRewardItem>(
  'KaiFuQingDian',
  'JuBaoHaoLiRewardItem',
) {
  setData({ pmqj, reward }: Row<'jbhlph_242'>): void {
    const [first = 0, last = 0] = pmqj;
    if (first === last) showPlace(this, first);
    else {
      this.rankCtr.selectedPage = 'number';
      this.indexLb.text = first > LAST_NAMED ? `${LAST_NAMED}+` : `${first}-${last}`;
    }
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
