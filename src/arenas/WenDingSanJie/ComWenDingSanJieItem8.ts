import { component } from '@/layer/layout/component';
import { ComWenDingSanJieItem6 } from './ComWenDingSanJieItem6';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

/** The second or the third of the ladder, on a smaller card. */
export class ComWenDingSanJieItem8 extends component<
  typeof WenDingSanJie.ComWenDingSanJieItem8,
  ComWenDingSanJieItem6
>('WenDingSanJie', 'ComWenDingSanJieItem8', ComWenDingSanJieItem6) {}
