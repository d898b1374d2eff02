/*
 * Lists the contents of packs that give random or fixed things, and hides itself for other items,
 * including packs of which one thing is chosen.
 */
import { EItemType, EPackType } from '@/core/enums/BagConst';
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { type AnyItem, makeItemListArr } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';

const MARGIN = 8;
/** What doesn't fit into two rows is scrolled. */
const MOST_HEIGHT = 228;

/** What a pack holds. */
export class TipsGoodsComp extends component<typeof Tips.TipsGoodsComp>('Tips', 'TipsGoodsComp') {
  setData(vo: AnyItem): void {
    const row = vo instanceof ItemVo ? vo.cfg : undefined;
    const isPack = row?.leixing === EItemType.Pack;
    this.visible = isPack && [EPackType.Random, EPackType.Fixed].includes(row.leixing2);
    // A hidden section keeps its old cells and height.
    if (!this.visible) return;
    const goods = makeItemListArr(row?.reward ?? []);
    this.list.show(goods, (cell, item) => cell.setData(item));
    // The limit of 228 is twice the list's laid-out height of 112 plus its gap of 4.
    this.list.fit(MOST_HEIGHT);
    this.height = this.list.height + MARGIN;
  }
}
