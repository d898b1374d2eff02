/*
 * Groups the view, the item for a day and the icon's badge under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { EightLoginFlag } from './EightLoginFlag';
import { EightLoginItem } from './EightLoginItem';
import { EightLoginView } from './EightLoginView';

export const EightLoginBinder = binder('EightLoginBinder', [EightLoginView, EightLoginItem, EightLoginFlag]);
