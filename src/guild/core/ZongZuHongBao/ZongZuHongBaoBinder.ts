/*
 * Passes the six component classes of the guild's red packet screens to binder, and exports the
 * result under the same name that it gives there.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { HongBaoRecItem } from './HongBaoRecItem';
import { HongBaoRecView } from './HongBaoRecView';
import { HongBaoSendView } from './HongBaoSendView';
import { HongBaoShowView } from './HongBaoShowView';
import { ZongZuHongBaoEntry } from './ZongZuHongBaoEntry';
import { ZongZuHongBaoItem } from './ZongZuHongBaoItem';

export const ZongZuHongBaoBinder = binder('ZongZuHongBaoBinder', [
  HongBaoRecItem,
  HongBaoRecView,
  HongBaoSendView,
  HongBaoShowView,
  ZongZuHongBaoEntry,
  ZongZuHongBaoItem,
]);
