/*
 * Groups the component classes of the hall's screens under one binder name, so that a class added
 * to these screens has its place in this list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ViewXianLingDian } from './ViewXianLingDian';
import { ViewXianYuanGet } from './ViewXianYuanGet';
import { XainYuanUpLvItem } from './XainYuanUpLvItem';
import { XianLingDianGrid } from './XianLingDianGrid';
import { XianLingDianItem } from './XianLingDianItem';
import { XianYuanUpLv } from './XianYuanUpLv';

export const XianLingDianBinder = binder('XianLingDianBinder', [
  ViewXianLingDian,
  XianYuanUpLv,
  ViewXianYuanGet,
  XianLingDianItem,
  XianLingDianGrid,
  XainYuanUpLvItem,
]);
