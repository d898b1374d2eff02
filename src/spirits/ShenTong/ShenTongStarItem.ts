import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { heldOfNeeded } from '@/ui/widgets/common/costs';
import type * as ShenTong from './ShenTong.pkg';

const SHORT = '#ff1c1c';

/** Something that a star costs: an item, or fragments that the player has to pick. */
export class ShenTongStarItem extends component<typeof ShenTong.ShenTongStarItem, UIButton>(
  'ShenTong',
  'ShenTongStarItem',
  UIButton,
) {
  showItem(id: number, needed: number): void {
    this.showUnit(id);
    this.diImg.visible = true;
    this.#showAmount(CommonUtils.getItemCount(id), needed);
  }

  showFragments(quality: number, picked: number, needed: number): void {
    this.c1.selectedPage = 'fragments';
    this.cellImg.url = CommonManager.getCommonUrl(`grid${quality}`) ?? '';
    this.nameLb.text = '神通碎片';
    this.diImg.visible = true;
    this.#showAmount(picked, needed);
  }

  /** A unit without a price; at its stars it can have names of their own. */
  showUnit(unitId: number, name?: string): void {
    const unit = ItemVo.create(unitId);
    this.c1.selectedPage = 'item';
    this.grid.setData(unit);
    this.diImg.visible = false;
    this.countLb.text = '';
    this.nameLb.text = name ?? unit.cfg?.name;
  }

  #showAmount(held: number, needed: number): void {
    this.countLb.text = heldOfNeeded(held, needed, SHORT);
  }
}
