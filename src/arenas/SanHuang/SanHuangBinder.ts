/*
 * Gathers the views of the seat mode and the components used inside them under one binder name. It
 * holds no logic and runs once, when the module is loaded.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { SanHuangBattleView } from './SanHuangBattleView';
import { SanHuangChallengeView } from './SanHuangChallengeView';
import { SanHuangGongdeItem } from './SanHuangGongdeItem';
import { SanHuangGongdeView } from './SanHuangGongdeView';
import { SanHuangReportItem } from './SanHuangReportItem';
import { SanHuangReportView } from './SanHuangReportView';
import { SanHuangRole } from './SanHuangRole';
import { SanHuangSearchItem } from './SanHuangSearchItem';
import { SanHuangSearchView } from './SanHuangSearchView';
import { SanHuangView } from './SanHuangView';
import { SanHuangZlView } from './SanHuangZlView';

/**
 * Rows and parts such as SanHuangSearchItem and SanHuangRole stand beside the views, although they
 * carry no view id.
 */
export const SanHuangBinder = binder('SanHuangBinder', [
  SanHuangView,
  SanHuangRole,
  SanHuangChallengeView,
  SanHuangBattleView,
  SanHuangSearchView,
  SanHuangSearchItem,
  SanHuangReportView,
  SanHuangReportItem,
  SanHuangGongdeView,
  SanHuangGongdeItem,
  SanHuangZlView,
]);
