/*
 * Gathers the theme page, the heads of its packs and its period tabs under one binder name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ThemePurchaseTab } from './ThemePurchaseTab';
import { ThemePurchaseView } from './ThemePurchaseView';
import { ThiemePurchaseHead } from './ThiemePurchaseHead';

export const ThemePurchaseBinder = binder('ThemePurchaseBinder', [
  ThemePurchaseView,
  ThiemePurchaseHead,
  ThemePurchaseTab,
]);
