/*
 * Fills the card of one day from what the caller hands over and keeps nothing itself, so a change
 * shows once setData runs again.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as NorthFish from '../NorthFish.pkg';

/** What a day of the first recharge brings. */
export class ComNorthFishtem3 extends component<typeof NorthFish.ComNorthFishtem3>(
  'NorthFish',
  'ComNorthFishtem3',
) {
  setData(day: number, reward: GoodsList, state: ClaimState, claim: () => void): void {
    this.dayLb.text = `第${day}天可领取`;
    // The number of the state picks the page, so the pages of c1 must keep the order of
    // ClaimState.
    this.c1.selectedIndex = state;
    this.claimBtn.checkNotice = state === ClaimState.Ready;
    this.claimBtn.onClick(claim);
    // The cells get the same callback as the button, so a tap on either claims the day.
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) =>
      cell.setData(item, state, false, Handler.create(null, claim)),
    );
  }
}
