import { component } from '@/layer/layout/component';
import type * as YiJie from './YiJie.pkg';
import { YiJieItem } from './YiJieItem';

/** The same on the page of the other zones. */
export class YiJieItem1 extends component<typeof YiJie.YiJieItem1, YiJieItem>(
  'YiJie',
  'YiJieItem1',
  YiJieItem,
) {}
