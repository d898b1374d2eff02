import { component } from '@/layer/layout/component';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';

/** A fight of the match. */
export class ComDianFengDuiJueItem3 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem3>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem3',
) {}
