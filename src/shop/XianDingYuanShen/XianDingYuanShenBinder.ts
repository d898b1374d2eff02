/*
 * Puts the task row and the page under one binder for this package.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComXiandingYuanshenItem } from './ComXiandingYuanshenItem';
import { XianDingYuanShenView } from './XianDingYuanShenView';

export const XianDingYuanShenBinder = binder('XianDingYuanShenBinder', [
  ComXiandingYuanshenItem,
  XianDingYuanShenView,
]);
