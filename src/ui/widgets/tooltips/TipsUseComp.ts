/*
 * Shows the use button for items in the bag that have a way of use, and names it by what it does.
 */
import { EItemSource } from '@/core/enums/BagConst';
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import type { AnyItem } from '../common/itemLists';
import { isPetCard } from '../items/isPetCard';
import type * as Tips from '../Tips.pkg';

/** Uses what lies in the bag. */
export class TipsUseComp extends component<typeof Tips.TipsUseComp>('Tips', 'TipsUseComp') {
  setData(vo: AnyItem): void {
    this.visible = vo instanceof ItemVo && vo.source === EItemSource.bag && (vo.cfg?.fangshi ?? 0) > 0;
    // Cards of pets are combined instead of used.
    if (vo instanceof ItemVo) this.btnUse.title = isPetCard(vo) ? '合成' : '使用';
  }
}
