import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as NorthFish from './NorthFish.pkg';

/** What the creature eats, and how much of it the player has. */
export class NorthFishFood extends component<typeof NorthFish.NorthFishFood, UILabel>(
  'NorthFish',
  'NorthFishFood',
  UILabel,
) {
  /** Tells how much it is. */
  setData({ cost }: Row<'bmtw_264'>): number {
    const [food] = CommonUtils.makeItemListArr(cost);
    const count = CommonUtils.getItemCount(Number(food?.id));
    this.grid.setData(food);
    this.title = count;
    return count;
  }
}
