/*
 * Shows one day of the first tier with its rewards and its claim button. The window calls setData
 * on each redraw, and the row stored there serves later taps, so setData has to run before the
 * button can be used. A tap either sends a claim through the controller or tells the player to buy
 * the tier first.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as FirstRecharge from './FirstRecharge.pkg';
import { FirstRechargeCtrl } from './FirstRechargeCtrl';

const offer = () => FirstRechargeCtrl.gInst();

/** What a day of the first tier brings. */
export class FirstRechargeItem extends component<typeof FirstRecharge.FirstRechargeItem>(
  'FirstRecharge',
  'FirstRechargeItem',
) {
  #row!: Row<'shouc_228'>;

  override onConstruct(): void {
    this.claimBtn.onClick(this.#claim, this);
  }

  setData(row: Row<'shouc_228'>, state: ClaimState): void {
    this.#row = row;
    // The state's number picks the page by position, so the values of ClaimState have to follow
    // the layout's order: later, ready, claimed.
    this.c1.selectedIndex = state;
    this.dayLb.text = `第${row.ID}天可领取`;
    this.rewardList.show(CommonUtils.makeItemListArr(row.reward1), (cell, item) => cell.setData(item));
    // A day can be due without being paid for, and the dot needs both. The check reads the row,
    // which is why the row is stored first.
    this.claimBtn.checkNotice = state === ClaimState.Ready && this.#isBought;
  }

  get #isBought(): boolean {
    return offer().rechargeIds.includes(this.#row.cz);
  }

  #claim(): void {
    // The day isn't checked here; the zone refuses one that is still to come.
    if (this.#isBought) offer().CS_21501(offer().actVo_21500?.actId ?? 0, this.#row.ID);
    else ViewMgr.gInst().showTips('首充6元后可领取');
  }
}
