/*
 * Shows one grand prize as a button: the cell keeps its table row and works out the pet to draw
 * from that row's ID through petOf.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Row } from '@/tables/Config';
import type * as HunDunAct from '../HunDunAct.pkg';
import { petOf } from './petOf';

/** A grand prize. */
export class HunDunActGrid extends component<typeof HunDunAct.HunDunActGrid, UIButton>(
  'HunDunAct',
  'HunDunActGrid',
  UIButton,
) {
  row!: Row<'hdjc_258'>;

  get pet(): number {
    return petOf(this.row.ID);
  }

  /**
   * The row must be stored first, because pet reads it.
   */
  setData(row: Row<'hdjc_258'>): void {
    this.row = row;
    this.grid.setData(YiShouVo.create(this.pet));
  }
}
