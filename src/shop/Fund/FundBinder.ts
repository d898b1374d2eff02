/*
 * Gathers the component classes of the fund windows and their list cells under one name, so that
 * the binder of the feature covers them all together.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { FundBuyView } from './FundBuyView';
import { FundGrowItem } from './FundGrowItem';
import { FundGrowView } from './FundGrowView';
import { FundItem } from './FundItem';
import { FundLuxuryView } from './FundLuxuryView';
import { FundSuperView } from './FundSuperView';
import { FundTipsView } from './FundTipsView';

export const FundBinder = binder('FundBinder', [
  FundBuyView,
  FundTipsView,
  FundSuperView,
  FundItem,
  FundLuxuryView,
  FundGrowView,
  FundGrowItem,
]);
