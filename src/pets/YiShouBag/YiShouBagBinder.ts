/*
 * Gathers the package's five component classes under one name, so that they can be handed over for
 * binding together.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BookTab } from './BookTab';
import { TuJianItem } from './TuJianItem';
import { YiShouBagCard } from './YiShouBagCard';
import { YiShouBagView } from './YiShouBagView';
import { YsTuJianCard } from './YsTuJianCard';

export const YiShouBagBinder = binder('YiShouBagBinder', [
  TuJianItem,
  YsTuJianCard,
  YiShouBagView,
  YiShouBagCard,
  BookTab,
]);
