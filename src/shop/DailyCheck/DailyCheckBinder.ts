/*
 * Puts the sign-in view and its day cell into one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { DailyCheckGrid } from './DailyCheckGrid';
import { DailyCheckView } from './DailyCheckView';

export const DailyCheckBinder = binder('DailyCheckBinder', [DailyCheckGrid, DailyCheckView]);
