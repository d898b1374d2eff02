import { component } from '@/layer/layout/component';
import { ComWenDingSanJieItem0 } from './ComWenDingSanJieItem0';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

/** The second tier. */
export class ComWenDingSanJieItem1 extends component<
  typeof WenDingSanJie.ComWenDingSanJieItem1,
  ComWenDingSanJieItem0
>('WenDingSanJie', 'ComWenDingSanJieItem1', ComWenDingSanJieItem0) {}
