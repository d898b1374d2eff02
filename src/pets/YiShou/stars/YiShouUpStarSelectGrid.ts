import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Material } from '../Material';
import type * as YiShou from '../YiShou.pkg';

/** A pet, or an item that stands in for one, to be given for a star. */
export class YiShouUpStarSelectGrid extends component<typeof YiShou.YiShouUpStarSelectGrid>(
  'YiShou',
  'YiShouUpStarSelectGrid',
  UIButton,
) {
  vo!: Material;

  setData(vo: Material, isChosen: boolean): void {
    this.vo = vo;
    this.selected = isChosen;
    const isItem = vo instanceof ItemVo;
    this.grid.visible = !isItem;
    this.itemGrid.visible = isItem;
    this.lockGroup.visible = !isItem && (vo.lock_status > 0 || vo.pos > 0);
    if (isItem) this.itemGrid.setData(vo);
    else this.grid.setData(vo);
  }
}
