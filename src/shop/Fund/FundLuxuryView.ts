import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type * as Fund from './Fund.pkg';
import { FundSuperView } from './FundSuperView';
import { type DailyFund, FundType } from './FundType';

/** The dearer fund that pays every day. */
@registered
export class FundLuxuryView extends component<typeof Fund.FundLuxuryView, FundSuperView>(
  'Fund',
  'FundLuxuryView',
  FundSuperView,
) {
  protected override get kind(): DailyFund {
    return FundType.luxury;
  }
}
