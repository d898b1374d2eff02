/*
 * Gathers the views of the job board and their parts under one binder name. A further component of
 * this kind has to be added to the list to be bound with them.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { YouliAddGrid } from './YouliAddGrid';
import { YouliAutoItem } from './YouliAutoItem';
import { YouliAutoView } from './YouliAutoView';
import { YouliCheckItem } from './YouliCheckItem';
import { YouliCheckView } from './YouliCheckView';
import { YouliDetailView } from './YouliDetailView';
import { YouliItem } from './YouliItem';
import { YouliView } from './YouliView';

export const YouliBinder = binder('YouliBinder', [
  YouliView,
  YouliItem,
  YouliAutoItem,
  YouliAutoView,
  YouliAddGrid,
  YouliCheckView,
  YouliCheckItem,
  YouliDetailView,
]);
