/*
 * Wraps the common item cell in a button for the list of offerings and remembers the item it
 * shows.
 */
import type { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as YuanShen from '../YuanShen.pkg';

/** Something to offer. */
export class LianShenGrid extends component<typeof YuanShen.LianShenGrid, UIButton>(
  'YuanShen',
  'LianShenGrid',
  UIButton,
) {
  /**
   * Stays null until setData first runs.
   */
  vo: ItemVo | null = null;

  setData(vo: ItemVo): void {
    this.vo = vo;
    this.grid.setData(vo);
  }
}
