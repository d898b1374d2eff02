/*
 * Gathers the windows, cells and rows of the chaos pets' screens in one list and hands it to
 * binder; the result is exported under the same name that binder is given.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { HunDunGrid } from './HunDunGrid';
import { HunDunJieChuView } from './HunDunJieChuView';
import { HunDunLianJieSucc } from './HunDunLianJieSucc';
import { HunDunLianJieYL } from './HunDunLianJieYL';
import { HunDunSelectView } from './HunDunSelectView';
import { HunDunTips } from './HunDunTips';
import { HunDunTipsItem } from './HunDunTipsItem';
import { HunYuanSjSucc } from './HunYuanSjSucc';

export const HunDunBinder = binder('HunDunBinder', [
  HunDunTips,
  HunDunTipsItem,
  HunDunSelectView,
  HunDunGrid,
  HunDunLianJieYL,
  HunDunJieChuView,
  HunDunLianJieSucc,
  HunYuanSjSucc,
]);
