/*
 * Groups the list item and the two views of guild aid under one binder name for the UI framework.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComZongzuYuanZhuListItem } from './ComZongzuYuanZhuListItem';
import { ZongzuYuanZhuchooseView } from './ZongzuYuanZhuchooseView';
import { ZongzuYuanZhuListView } from './ZongzuYuanZhuListView';

export const ZongZuYuanZhuBinder = binder('ZongZuYuanZhuBinder', [
  ComZongzuYuanZhuListItem,
  ZongzuYuanZhuchooseView,
  ZongzuYuanZhuListView,
]);
