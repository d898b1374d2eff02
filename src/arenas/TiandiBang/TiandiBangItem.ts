/*
 * Draws one milestone of fights. The row gives the number of fights for the label and the reward
 * for the cell, the caller gives the claim state, and the cell gets a handler that calls the
 * controller with the row's id.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangCtrl } from './TiandiBangCtrl';

/** What so many fights bring. */
export class TiandiBangItem extends component<typeof TiandiBang.TiandiBangItem>(
  'TiandiBang',
  'TiandiBangItem',
) {
  setData({ id, tzcs, reward }: Row<'T_106'>, state: ClaimState): void {
    const ctrl = TiandiBangCtrl.gInst();
    // Only the first item of the reward is shown.
    const [item] = CommonUtils.makeItemListArr(reward);
    this.lb.text = tzcs;
    this.grid.setData(item, state, false, Handler.create(ctrl, ctrl.CS_20211, [id]));
  }
}
