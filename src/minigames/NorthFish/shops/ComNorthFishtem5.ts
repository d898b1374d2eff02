/*
 * Draws one offer with its price and count, and orders a single one on a tap. The count comes from
 * the caller, so a purchase shows once the row is filled again.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';

/** Something that the exchange offers, so many times. */
export class ComNorthFishtem5 extends component<typeof NorthFish.ComNorthFishtem5>(
  'NorthFish',
  'ComNorthFishtem5',
) {
  setData({ qs, ID, dhsx, cost, reward }: Row<'bmdh_264'>, taken: number): void {
    const [gain] = CommonUtils.makeItemListArr(reward);
    this.com_reward.setData(gain);
    this.txt_name.text = gain?.cfg?.name;
    this.txt_limit.text = `(限购${taken}/${dhsx}次)`;
    this.img_touch.setCost(cost);
    this.img_touch.onClick(() => NorthFishCtrl.gInst().CG23863(qs, ID, 1));
    // With dhsx 20, a count of 19 still shows the button; 20 shows the offer as sold out.
    this.c1.selectedPage = taken < dhsx ? 'open' : 'soldOut';
  }
}
