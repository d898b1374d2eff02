/*
 * Groups the four components of the event under one binder name, so that the UI framework gets the
 * views and their list items together.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComZiXuanShenXingItem0 } from './ComZiXuanShenXingItem0';
import { ComZiXuanShenXingItem1 } from './ComZiXuanShenXingItem1';
import { ZiXuanShenXingChooseView } from './ZiXuanShenXingChooseView';
import { ZiXuanShenXingView } from './ZiXuanShenXingView';

export const ZiXuanShenXingBinder = binder('ZiXuanShenXingBinder', [
  ZiXuanShenXingView,
  ComZiXuanShenXingItem0,
  ComZiXuanShenXingItem1,
  ZiXuanShenXingChooseView,
]);
