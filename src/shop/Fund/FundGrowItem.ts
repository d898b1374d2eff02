/*
 * Draws one level with its free and its paid reward, asking the controller for the state of each.
 * The view passes the following row as well, which decides whether this level shows as passed.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Fund from './Fund.pkg';
import { FundCtrl } from './FundCtrl';
import { FundType } from './FundType';

/** A level of the fund of growth. */
export class FundGrowItem extends component<typeof Fund.FundGrowItem>('Fund', 'FundGrowItem') {
  setData(row: Row<'czjj_239'>, next: Row<'czjj_239'> | undefined): void {
    const { id, js, wjdj, reward1, reward2 } = row;
    const funds = FundCtrl.gInst();
    // Both cells send the same row id, and the zone then takes whichever halves are ready.
    const claim = () => Handler.create(null, () => funds.CS_21701(FundType.grow, id));
    const isLocked = !funds.checkIsBuy(FundType.grow, js);
    const [free] = CommonUtils.makeItemListArr(reward1);
    const [paid] = CommonUtils.makeItemListArr(reward2);
    this.indexLb.text = wjdj;
    this.freeGrid.setData(free, funds.freeState(row), false, claim());
    this.costGrid.setData(paid, funds.paidState(row), isLocked, claim());
    this.c1.selectedPage = funds.isReached(row) ? 'reached' : 'ahead';
    // At level 35 the row of 20 is passed because 30 is reached, while the row of 30 is not. The
    // last row has no next and never shows it.
    this.passed.visible = next !== undefined && funds.isReached(next);
  }
}
