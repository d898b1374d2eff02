/*
 * Groups the item and the view of the daily deals under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { DailyDealsItem } from './DailyDealsItem';
import { DailyDealsView } from './DailyDealsView';

export const DailyDealsBinder = binder('DailyDealsBinder', [DailyDealsItem, DailyDealsView]);
