/*
 * Shows the description of an item with links that explain its terms, and hides for everything
 * else.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import type { AnyItem } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';
import { explainTerms } from '../terms/explainTerms';

/** What an item is. */
export class TipsDescComp extends component<typeof Tips.TipsDescComp>('Tips', 'TipsDescComp') {
  override onConstruct(): void {
    explainTerms(this.labDesc);
  }

  setData(vo: AnyItem): void {
    this.visible = vo instanceof ItemVo;
    // The hidden part keeps its former text and height.
    if (!(vo instanceof ItemVo)) return;
    this.labDesc.text = vo.cfg?.miaoshu;
    // Follows the length of the text, for the tooltip to fit itself afterwards.
    this.height = this.labDesc.y + this.labDesc.height;
  }
}
