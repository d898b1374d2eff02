/*
 * Gathers the window, its day card and the reminder bubble, the offer's three component classes,
 * into one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { FirstRechargeItem } from './FirstRechargeItem';
import { FirstRechargeTips } from './FirstRechargeTips';
import { FirstRechargeView } from './FirstRechargeView';

export const FirstRechargeBinder = binder('FirstRechargeBinder', [
  FirstRechargeTips,
  FirstRechargeView,
  FirstRechargeItem,
]);
