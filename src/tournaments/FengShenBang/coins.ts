/*
 * Shows an amount of the betting currency in a cost label by wrapping it as an item.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ItemVo } from '@/core/items/ItemVo';
import type { CostLabel } from '@/ui/widgets/costs/CostLabel';

/** An amount of what is bet. */
export function showCoins(label: CostLabel, count: number): void {
  label.setData(ItemVo.create(AttrNameConst.jingcaibi, count), '{1}', true);
}
