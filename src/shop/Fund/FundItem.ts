/*
 * Draws one day of a daily fund and offers the step that fits its state. A bought day is claimed
 * through its grid, while a day that has come in a fund not yet bought shows a button to the
 * offer.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as Fund from './Fund.pkg';
import { FundCtrl } from './FundCtrl';
import { getFundBuyData } from './FundOffer';
import { FundType } from './FundType';

/** A day of a fund; before it is bought, the reward of a day that has come leads to the offer. */
export class FundItem extends component<typeof Fund.FundItem>('Fund', 'FundItem') {
  /**
   * Remembers the fund of the row last drawn, because the click handler is set once and the cell
   * can be given other rows.
   */
  #fund = FundType.none;

  override onConstruct(): void {
    this.kongBtn.onClick(() => ViewMgr.open(UIConstEnum.fund_Buy, getFundBuyData(this.#fund)));
  }

  setData(row: Row<'czhhjj_238'>): void {
    const { id, jjlx, dlts, reward } = row;
    const state = FundCtrl.gInst().dayState(row);
    this.#fund = jjlx;
    this.titleLb.text = `第${dlts}天`;
    this.c1.selectedPage = jjlx === FundType.luxury ? 'luxury' : 'super';
    // Sends this row's id, so only this day is claimed; 0 would take all that are ready.
    const claim = Handler.create(null, () => FundCtrl.gInst().CS_21701(jjlx, id));
    this.grid.setData(CommonUtils.makeItemListArr(reward)[0], state, false, claim);
    const hasCome = FundCtrl.gInst().hasCome(row);
    this.logoImg.visible = hasCome && state !== ClaimState.Taken;
    // On a day that has come, idle can only mean that the fund is not bought.
    this.kongBtn.visible = hasCome && state === ClaimState.Idle;
  }
}
