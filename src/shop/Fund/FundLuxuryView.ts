/*
 * Reuses the whole behaviour of FundSuperView under another view id and layout; the override of
 * `kind` alone steers the rows, price, term and purchase state that the base class reads.
 */
import { panel } from '@/activities/container/panel';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as Fund from './Fund.pkg';
import { FundSuperView } from './FundSuperView';
import { type DailyFund, FundType } from './FundType';

/** The dearer fund that pays every day. */
@panel(UIConstEnum.fund_luxury)
export class FundLuxuryView extends component<typeof Fund.FundLuxuryView, FundSuperView>(
  'Fund',
  'FundLuxuryView',
  FundSuperView,
) {
  protected override get kind(): DailyFund {
    return FundType.luxury;
  }
}
