/*
 * Gathers the component classes of the demon tower, whole windows as well as the rows and cards
 * inside them, into one named binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { DemonTowerBarrleView } from './DemonTowerBarrleView';
import { DemonTowerDayRewardItem } from './DemonTowerDayRewardItem';
import { DemonTowerDayRewardView } from './DemonTowerDayRewardView';
import { DemonTowerMainView } from './DemonTowerMainView';
import { DemonTowerRankLb } from './DemonTowerRankLb';
import { DemonTowerRewardItem } from './DemonTowerRewardItem';
import { DemonTowerRewardView } from './DemonTowerRewardView';
import { DemonTowerRole } from './DemonTowerRole';
import { DemonTowerView } from './DemonTowerView';
import { DemonTowerZhanTab } from './DemonTowerZhanTab';
import { DemonZhanlingItem } from './DemonZhanlingItem';
import { DemonZhanlingView } from './DemonZhanlingView';

/**
 * Importing the classes for this list also runs their decorators, so the windows that carry
 * `OrvaneViewReg` are registered once this module loads.
 */
export const DemonTowerBinder = binder('DemonTowerBinder', [
  DemonTowerBarrleView,
  DemonTowerDayRewardItem,
  DemonTowerDayRewardView,
  DemonTowerMainView,
  DemonTowerRankLb,
  DemonTowerRewardItem,
  DemonTowerRewardView,
  DemonTowerRole,
  DemonTowerView,
  DemonTowerZhanTab,
  DemonZhanlingItem,
  DemonZhanlingView,
]);
