/*
 * Gathers the component classes of the sky palace under one binder, so a new component of this
 * package has to join the list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { LingXiaoChalView } from './LingXiaoChalView';
import { LingXiaoRecordItem } from './LingXiaoRecordItem';
import { LingXiaoRecordView } from './LingXiaoRecordView';
import { LingXiaoRole } from './LingXiaoRole';
import { LingXiaoView } from './LingXiaoView';

export const LingXiaoBinder = binder('LingXiaoBinder', [
  LingXiaoView,
  LingXiaoRole,
  LingXiaoChalView,
  LingXiaoRecordView,
  LingXiaoRecordItem,
]);
