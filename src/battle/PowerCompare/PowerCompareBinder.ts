/*
 * Hands the comparison screen and its list row to the binder together.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { PowerCompareItem } from './PowerCompareItem';
import { PowerCompareView } from './PowerCompareView';

export const PowerCompareBinder = binder('PowerCompareBinder', [PowerCompareView, PowerCompareItem]);
