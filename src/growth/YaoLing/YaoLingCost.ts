/*
 * Draws up to two costs, each as a cell with the held and the needed amount, and sets the page by
 * how many there are.
 */
import { component } from '@/layer/layout/component';
import type { PageController } from '@/layer/pages/PageController';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { heldOfNeeded } from '@/ui/widgets/common/costs';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as YaoLing from './YaoLing.pkg';

/** What something costs, and how much of it the player has. */
export class YaoLingCost extends component<typeof YaoLing.YaoLingCost>('YaoLing', 'YaoLingCost') {
  setData(item: AnyItem): void {
    this.grid.setData(item);
    // Emptied after the cell has drawn the item, as lab_num tells the amounts.
    this.grid.numLb.text = '';
    this.lab_num.text = heldOfNeeded(CommonUtils.getItemCount(Number(item.id)), item.count);
  }
}

interface Priced {
  readonly cost1: YaoLingCost;
  readonly cost2: YaoLingCost;
  readonly costCtrl: PageController;
}

/** Shows what a step costs, up to two things. */
export function showCosts({ cost1, cost2, costCtrl }: Priced, [first, second]: readonly AnyItem[]): void {
  // No cost gives page 0, one gives 1 and two give 2. A cell without an item keeps its earlier
  // content.
  costCtrl.selectedIndex = Number(Boolean(first)) + Number(Boolean(second));
  if (first) cost1.setData(first);
  if (second) cost2.setData(second);
}
