/*
 * Shows one day of the week card, its free reward next to what the card adds. A tap on a cell
 * sends a claim that names no day, so the row needs no id for it.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';

/** What a day brings, with and without the card. */
export class NorthFishWeekCardItem extends component<typeof NorthFish.NorthFishWeekCardItem>(
  'NorthFish',
  'NorthFishWeekCardItem',
) {
  setData(
    { ts, reward1, reward2 }: Row<'bmykzk_264'>,
    hasCome: boolean,
    states: { readonly free: ClaimState; readonly paid: ClaimState; readonly isLocked: boolean },
  ): void {
    // Makes a new handler at each call, so no two cells share one.
    const claim = () => Handler.create(null, () => NorthFishCtrl.gInst().CS_23865());
    this.dayLb.text = `第${ts}天`;
    this.c1.selectedPage = hasCome ? 'reached' : 'ahead';
    // The free side has a single cell, so just the first item of reward1 appears, and it is never
    // locked.
    this.free.setData(CommonUtils.makeItemListArr(reward1)[0], states.free, false, claim());
    this.paid.show(CommonUtils.makeItemListArr(reward2), (cell, item) =>
      cell.setData(item, states.paid, states.isLocked, claim()),
    );
  }
}
