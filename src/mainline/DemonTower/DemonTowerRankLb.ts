/*
 * Draws one line of the ranking: place and name, then the floor.
 */
import { component } from '@/layer/layout/component';
import type * as DemonTower from './DemonTower.pkg';

/** Who stands high in the tower. */
export interface Climber {
  readonly name: string;
  readonly index: number;
  /** The floor. */
  readonly value: number;
}

/**
 * Serves as the name of an empty place; `setData` compares with it to leave the floor out.
 */
export const NOBODY = '虚位以待';

export class DemonTowerRankLb extends component<typeof DemonTower.DemonTowerRankLb>(
  'DemonTower',
  'DemonTowerRankLb',
) {
  setData({ name, index, value }: Climber): void {
    this.nameLb.text = `${index}.${name}`;
    this.indexLb.text = name === NOBODY ? '' : `第${value}层`;
  }
}
