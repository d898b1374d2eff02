/*
 * Fills one row of the rewards list from a table row: the tier's name, and a cell for each item
 * made from its goods.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as CampBattle from './CampBattle.pkg';

/** A tier of rewards. */
export class CampBattleAwardItem extends component<typeof CampBattle.CampBattleAwardItem>(
  'CampBattle',
  'CampBattleAwardItem',
) {
  setData({ name, jl }: Row<'zqzy_611'>): void {
    this.indexLb.text = name;
    this.list.show(CommonUtils.makeItemListArr(jl), (cell, item) => cell.setData(item));
  }
}
