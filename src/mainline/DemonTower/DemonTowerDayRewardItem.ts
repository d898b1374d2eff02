/*
 * Draws one tier of the daily reward, with its floor and its goods, from a
 * `DemonTowerDayRewardVo`.
 */
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as DemonTower from './DemonTower.pkg';
import type { DemonTowerDayRewardVo } from './DemonTowerDayRewardVo';

/** What a day brings from a floor on. */
export class DemonTowerDayRewardItem extends component<typeof DemonTower.DemonTowerDayRewardItem>(
  'DemonTower',
  'DemonTowerDayRewardItem',
) {
  setData({ statue, cengshu, award }: DemonTowerDayRewardVo): void {
    // `statue` is used directly as the page index: 1 marks the tier reached, 0 any other.
    this.tier.selectedIndex = statue;
    this.idLb.text = `第${cengshu}层`;
    this.list.show(CommonUtils.makeItemListArr(award), (cell, item) => cell.setData(item));
  }
}
