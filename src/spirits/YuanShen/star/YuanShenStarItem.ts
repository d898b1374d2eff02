/*
 * Draws one entry of a star's cost as held against needed, and keeps the shared costData of
 * YuanShenCtrl in step with it. An entry for the spirit's own copies is filled from the bag when
 * nothing is stored at its place yet; an entry of another kind counts only what has been chosen.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { pictureAt } from '@/ui/widgets/pets/petMarks';
import { sumOf } from '../units';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { OWN_COPIES, type YuanShenVo } from '../YuanShenVo';

const [ENOUGH, SHORT] = [ColorUtil.TEXT, ColorUtil.CRIMSON];

/** One entry of a star's cost, with what was chosen for it. */
export class YuanShenStarItem extends component<typeof YuanShen.YuanShenStarItem, UIButton>(
  'YuanShen',
  'YuanShenStarItem',
  UIButton,
) {
  setData([kind, needed]: readonly [number, number], spirit: YuanShenVo, place: number): void {
    const isOwn = kind === OWN_COPIES;
    this.randLb.visible = !isOwn;
    // The last digit of a kind is its quality, so a kind that ends in 4 gets the frame grid4.
    const held = isOwn ? this.#showCopies(spirit.cfg.ystb, needed, place) : this.#showAny(kind % 10, place);
    const colour = held >= needed ? ENOUGH : SHORT;
    // A surplus is not shown: 7 held of 3 needed reads 3/3.
    this.costLb.text = `${HtmlUtil.font(Math.min(held, needed), colour)}/${needed}`;
  }

  /** Copies of the spirit choose themselves. */
  #showCopies(item: number, needed: number, place: number): number {
    const { costData } = YuanShenCtrl.gInst();
    this.grid.setData(ItemVo.create(item));
    // An empty list counts as a choice too, so copies that were deselected are not put back by the
    // next drawing.
    if (costData[place]) return sumOf(costData[place]);
    const held = CommonUtils.getItemCount(item);
    // Drawing has this side effect on purpose of the cost: the stored stack never exceeds what is
    // needed, while the full count is returned.
    costData[place] = [ItemVo.create(item, Math.min(held, needed))];
    return held;
  }

  #showAny(quality: number, place: number): number {
    this.grid.resetView();
    this.grid.hollow.visible = false;
    this.grid.gridBg.url = pictureAt(`grid${quality}`);
    return sumOf(YuanShenCtrl.gInst().costData[place]);
  }
}
