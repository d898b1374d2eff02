/*
 * Gathers the hub's entry, its two pages and both card classes into one binder under the name
 * YiJieBinder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { KuaFuMainView } from './KuaFuMainView';
import { YIJieMainView } from './YIJieMainView';
import { YiJieEntry } from './YiJieEntry';
import { YiJieItem } from './YiJieItem';
import { YiJieItem1 } from './YiJieItem1';

export const YiJieBinder = binder('YiJieBinder', [
  YiJieEntry,
  KuaFuMainView,
  YIJieMainView,
  YiJieItem,
  YiJieItem1,
]);
