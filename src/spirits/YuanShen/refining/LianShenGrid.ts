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
  vo: ItemVo | null = null;
  /** Its place in the list. */
  order = 0;

  setData(vo: ItemVo, order: number): void {
    Object.assign(this, { vo, order });
    this.grid.setData(vo);
  }
}
