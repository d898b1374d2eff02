/*
 * Hands BagView to the framework's binder under the name 'BagBinder'.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BagView } from './BagView';

export const BagBinder = binder('BagBinder', [BagView]);
