/*
 * Shows a place with the goods it brings.
 */
import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showPlace } from '../Ladder/showPlace';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';

/** What a band of places brings, or the player's own place. */
export class ComXiuLuoZhanChangItem3 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem3>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem3',
) {
  /**
   * The label is handed on to showPlace for rows that stand for more than one rank. The rewards
   * are turned into an item list first, and each cell takes one item.
   */
  setData(rank: number, rewards: GoodsList, label?: string): void {
    showPlace(this, rank, label);
    this.list_cfg.show(CommonUtils.makeItemListArr(rewards), (cell, item) => cell.setData(item));
  }
}
