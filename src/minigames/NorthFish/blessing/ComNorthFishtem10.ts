/*
 * Shows one blessing reward in a grid, in its taken look once it is drawn; NorthFishCiFuView fills
 * seven of these.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as NorthFish from '../NorthFish.pkg';

/** What a blessing can bring. */
export class ComNorthFishtem10 extends component<typeof NorthFish.ComNorthFishtem10>(
  'NorthFish',
  'ComNorthFishtem10',
) {
  setData({ reward }: Row<'bmygcf_264'>, isDrawn: boolean): void {
    // One grid has room for one item, so further items of a reward would not appear.
    const [gain] = CommonUtils.makeItemListArr(reward);
    this.com_reward.setData(gain, isDrawn ? ClaimState.Taken : ClaimState.Idle);
  }
}
