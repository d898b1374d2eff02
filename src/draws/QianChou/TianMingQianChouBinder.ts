/*
 * Joins the main screen and the purchase pop-up of the announced events in one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TianMingQianChouBuyTipsView } from './TianMingQianChouBuyTipsView';
import { TianMingQianChouMainView } from './TianMingQianChouMainView';

export const TianMingQianChouBinder = binder('TianMingQianChouBinder', [
  TianMingQianChouMainView,
  TianMingQianChouBuyTipsView,
]);
