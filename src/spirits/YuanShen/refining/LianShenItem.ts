/*
 * Shows the progress of one quality and, while it falls short, a button that opens the window for
 * choosing offerings.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as YuanShen from '../YuanShen.pkg';

const [FULL, ON_THE_WAY] = [ColorUtil.ORANGE, ColorUtil.GREEN];

/** How many spirits of a quality were offered, and how many are needed. */
export class LianShenItem extends component<typeof YuanShen.LianShenItem>('YuanShen', 'LianShenItem') {
  /**
   * Kept together with the need because the click handler is bound once, in onConstruct, and must
   * open the window for the values drawn last.
   */
  #color = 0;
  #max = 0;

  override onConstruct(): void {
    this.lsBt.onClick(() => {
      ViewMgr.open(UIConstEnum.lianshen_fanxu_selectCost, { color: this.#color, max: this.#max });
    });
  }

  setData([quality, needed]: readonly [number, number], material: number, offered: number): void {
    [this.#color, this.#max] = [quality, needed];
    // An offering of 2 out of 5 reads 2/5 in green beside the button; 5 out of 5 turns orange, and
    // the mark for full replaces the button.
    const isFull = offered >= needed;
    this.grid.setData(ItemVo.create(material));
    const count = HtmlUtil.font(`${offered}/${needed}`, isFull ? FULL : ON_THE_WAY);
    this.nameLb.text = `${ColorUtil.getColorName(quality)}元神:${count}`;
    this.lsBt.visible = !isFull;
    this.maxImg.visible = isFull;
  }
}
