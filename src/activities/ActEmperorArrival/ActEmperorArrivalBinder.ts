/*
 * Hands the event's two components to the binder, so importing it loads both classes.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ActEmperorArrivalItem } from './ActEmperorArrivalItem';
import { ActEmperorArrivalView } from './ActEmperorArrivalView';

export const ActEmperorArrivalBinder = binder('ActEmperorArrivalBinder', [
  ActEmperorArrivalView,
  ActEmperorArrivalItem,
]);
