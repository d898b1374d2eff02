/*
 * Lists the systems that give an item, and hides itself when there are none.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import type { AnyItem } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';

/** Where an item is to be had. */
export class TipsWayComp extends component<typeof Tips.TipsWayComp>('Tips', 'TipsWayComp') {
  setData(vo: AnyItem): void {
    // Equipment and rows without ways both become an empty list, which also clears earlier
    // buttons.
    const ways = (vo instanceof ItemVo && vo.cfg?.get) || [];
    this.visible = ways.length > 0;
    this.list.show(ways, (button, way) => button.setData(way));
    this.list.fit();
    this.height = this.list.y + this.list.height;
  }
}
