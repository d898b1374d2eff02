/*
 * Gathers the component classes of the rank screens under the name `RankBinder`: the views for the
 * overview, a single board and the rewards, together with the rows, items and podium roles that
 * they are built from.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { RankDetailItem } from './RankDetailItem';
import { RankDetailView } from './RankDetailView';
import { RankGridItem } from './RankGridItem';
import { RankItem } from './RankItem';
import { RankListItem } from './RankListItem';
import { RankRewardItem } from './RankRewardItem';
import { RankRewardView } from './RankRewardView';
import { RankRole } from './RankRole';
import { RankTypeItem } from './RankTypeItem';
import { RankView } from './RankView';

export const RankBinder = binder('RankBinder', [
  RankView,
  RankListItem,
  RankItem,
  RankGridItem,
  RankTypeItem,
  RankDetailView,
  RankRole,
  RankDetailItem,
  RankRewardView,
  RankRewardItem,
]);
