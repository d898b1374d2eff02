/*
 * Gives JbpView to the binder under the name JbpBinder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { JbpView } from './JbpView';

export const JbpBinder = binder('JbpBinder', [JbpView]);
