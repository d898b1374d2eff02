import { component } from '@/layer/layout/component';
import { ComWenDingSanJieItem0 } from './ComWenDingSanJieItem0';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

/** The third tier. */
export class ComWenDingSanJieItem2 extends component<
  typeof WenDingSanJie.ComWenDingSanJieItem2,
  ComWenDingSanJieItem0
>('WenDingSanJie', 'ComWenDingSanJieItem2', ComWenDingSanJieItem0) {}
