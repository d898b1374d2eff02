/*
 * Hands the two result views and the three components that fill parts of them or of other screens
 * to the binder as one named group.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { MainLineChalFailView } from './MainLineChalFailView';
import { MainLineChalRewardView } from './MainLineChalRewardView';
import { OfferBanner } from './OfferBanner';
import { TrialRecord } from './TrialRecord';
import { WayDisc } from './WayDisc';

export const JieSuanBinder = binder('JieSuanBinder', [
  MainLineChalRewardView,
  MainLineChalFailView,
  WayDisc,
  OfferBanner,
  TrialRecord,
]);
