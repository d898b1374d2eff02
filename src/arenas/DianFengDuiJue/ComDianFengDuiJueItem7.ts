import { component } from '@/layer/layout/component';
import { ComDianFengDuiJueItem6 } from './ComDianFengDuiJueItem6';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';

/** The second or the third place, on a plainer card. */
export class ComDianFengDuiJueItem7 extends component<
  typeof DianFengDuiJue.ComDianFengDuiJueItem7,
  ComDianFengDuiJueItem6
>('DianFengDuiJue', 'ComDianFengDuiJueItem7', ComDianFengDuiJueItem6) {}
