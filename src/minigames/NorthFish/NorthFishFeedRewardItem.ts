import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as NorthFish from './NorthFish.pkg';

interface Goal {
  /** With markup. */
  readonly text: string;
  readonly state: PrizeState;
  readonly reward: GoodsList;
  claim(): void;
  /** To where the goal can be reached. */
  go(): void;
}

/** What a step of growth brings, or an amount of purchases. */
export class NorthFishFeedRewardItem extends component<typeof NorthFish.NorthFishFeedRewardItem>(
  'NorthFish',
  'NorthFishFeedRewardItem',
) {
  setData({ text, state, reward, claim, go }: Goal): void {
    this.txt_desc.text = text;
    this.c1.selectedIndex = state;
    this.btn_lingqu.checkNotice = true;
    this.btn_lingqu.onClick(claim);
    this.btn_weiwanchen.onClick(go);
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
