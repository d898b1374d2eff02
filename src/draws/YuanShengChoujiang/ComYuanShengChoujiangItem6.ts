/*
 * Shows one spirit with its name, and marks a picked one by the grid's taken state.
 */
import { component } from '@/layer/layout/component';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';

/** A spirit that can be picked. */
export class ComYuanShengChoujiangItem6 extends component<
  typeof YuanShengChoujiang.ComYuanShengChoujiangItem6
>('YuanShengChoujiang', 'ComYuanShengChoujiangItem6') {
  setData(item: AnyItem, isPicked: boolean): void {
    this.com_grid.setData(item, isPicked ? ClaimState.Taken : ClaimState.Idle);
    // Turns the grid's tips off, so that a tap on the item does not bring them up.
    this.com_grid.grid.isShowTips = false;
    this.txt_name.text = item.cfg?.name ?? '';
  }
}
