/*
 * Groups the trial hub's view class under one binder name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TrialMainView } from './TrialMainView';

export const TrialBinder = binder('TrialBinder', [TrialMainView]);
