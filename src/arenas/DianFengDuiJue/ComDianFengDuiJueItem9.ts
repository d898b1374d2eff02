/*
 * Shows the tier that a score stands for, with name and emblem, by handing its two parts to
 * `showTier`.
 */
import { component } from '@/layer/layout/component';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { showTier } from './showTier';

/** A tier with its emblem. */
export class ComDianFengDuiJueItem9 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem9>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem9',
) {
  setData(score: number): void {
    showTier(score, this.tier, this.img_duanweitu);
  }
}
