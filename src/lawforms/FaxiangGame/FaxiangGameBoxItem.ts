/*
 * Shows what a box costs in points and how its claim stands; the state's number is used directly
 * as the page index, so the two orders must match.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as Faxiang from './Faxiang.pkg';

/** One of today's boxes. */
export class FaxiangGameBoxItem extends component<typeof Faxiang.FaxiangGameBoxItem>(
  'Faxiang',
  'FaxiangGameBoxItem',
  UIButton,
) {
  setData(points: number, state: ClaimState): void {
    this.scoreLb.text = points;
    this.c1.selectedIndex = state;
  }
}
