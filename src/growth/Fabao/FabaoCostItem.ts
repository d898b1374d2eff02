/*
 * Shows one cost as an icon with the amount the player holds set against the amount needed.
 */
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { heldOfNeeded } from '@/ui/widgets/common/costs';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as Fabao from './Fabao.pkg';

/** Something that a step costs. */
export class FabaoCostItem extends component<typeof Fabao.FabaoCostItem>('Fabao', 'FabaoCostItem') {
  setData(item: AnyItem): void {
    this.grid.setData(item);
    // Cleared after grid.setData, so that the count stands only in starCostLb.
    this.grid.numLb.text = '';
    this.starCostLb.text = heldOfNeeded(CommonUtils.getItemCount(Number(item.id)), item.count);
  }
}
