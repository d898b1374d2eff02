/*
 * Shows one gift of the day, with a single button that either buys or claims it. Drawing takes the
 * caption, the notice and the page from the gift's state, and a tap asks the controller for that
 * state again.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as DailyDeals from './DailyDeals.pkg';
import { DailyDealsCtrl } from './DailyDealsCtrl';

/** A gift of the day, to be bought first and then claimed. */
export class DailyDealsItem extends component<typeof DailyDeals.DailyDealsItem>(
  'DailyDeals',
  'DailyDealsItem',
) {
  /**
   * Unset until setData has run, which has to come before the first tap.
   */
  #gift!: Row<'M_117'>;

  override onConstruct(): void {
    this.buyBtn.onClick(this.#take, this);
  }

  setData(gift: Row<'M_117'>, index: number): void {
    this.#gift = gift;
    const { spid, gmnr } = gift;
    const state = DailyDealsCtrl.gInst().stateOf(gift);
    this.c1.selectedIndex = index;
    this.statueCtrl.selectedPage = state === ClaimState.Taken ? 'claimed' : 'open';
    this.buyBtn.checkNotice = state === ClaimState.Ready;
    this.buyBtn.title = spid && state === ClaimState.Idle ? `${CommonUtils.getPrice(spid)}元` : '领 取';
    this.list.show(CommonUtils.makeItemListArr(gmnr), (cell, item) => cell.setData(item));
  }

  #take(): void {
    const deals = DailyDealsCtrl.gInst();
    const { spid, lbid } = this.#gift;
    // This is the condition under which the caption shows a price; the two must stay alike, or a
    // tap does something other than the button says.
    if (spid && deals.stateOf(this.#gift) === ClaimState.Idle) RoleCtrl.gInst().CS_135(spid);
    else deals.CS_21801(deals.actVo?.actId ?? 0, lbid);
  }
}
