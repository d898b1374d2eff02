/*
 * Draws one level tab of the pass; level 3 reads 3阶, and the red dot is left to the owner.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as DemonTower from './DemonTower.pkg';

export class DemonTowerZhanTab extends component<typeof DemonTower.DemonTowerZhanTab>(
  'DemonTower',
  'DemonTowerZhanTab',
  UIButton,
) {
  setData(level: number): void {
    this.lb.text = `${level}阶`;
  }
}
