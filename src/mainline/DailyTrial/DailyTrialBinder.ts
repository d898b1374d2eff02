/*
 * Registers the trial page, its list row and its further-reward cell together under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { DailyTrialItem } from './DailyTrialItem';
import { DailyTrialNodeReward } from './DailyTrialNodeReward';
import { DailyTrialView } from './DailyTrialView';

export const DailyTrialBinder = binder('DailyTrialBinder', [
  DailyTrialView,
  DailyTrialItem,
  DailyTrialNodeReward,
]);
