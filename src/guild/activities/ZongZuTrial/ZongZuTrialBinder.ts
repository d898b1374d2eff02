/*
 * Gathers the six component classes of the guild trial's pages into one binder under a single
 * name, so a further component for it has to be added to this list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ZongZuTrialPre } from './ZongZuTrialPre';
import { ZongZuTrialRankItem } from './ZongZuTrialRankItem';
import { ZongZuTrialRankView } from './ZongZuTrialRankView';
import { ZongZuTrialRecordView } from './ZongZuTrialRecordView';
import { ZongZuTrialReward } from './ZongZuTrialReward';
import { ZongZuTrialView } from './ZongZuTrialView';

export const ZongZuTrialBinder = binder('ZongZuTrialBinder', [
  ZongZuTrialView,
  ZongZuTrialRecordView,
  ZongZuTrialRankView,
  ZongZuTrialReward,
  ZongZuTrialRankItem,
  ZongZuTrialPre,
]);
