/*
 * Turns a constant's id into its goods and has each cell of the given list show one.
 */
import type { UIList } from '@/layer/list/UIList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** Lists the rewards of a system constant. */
export function showRewards(list: UIList<GridCom>, constant: number): void {
  const rewards = CommonUtils.getConstItems(constant);
  list.show(rewards, (cell, item) => cell.setData(item));
}
