/*
 * Passes an item's icon name to the picture loader; an item without a row or icon passes an empty
 * name, not undefined.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import type { AnyItem } from '../common/itemLists';

/** The picture of an item in a bubble. */
export class ItemPao extends component<typeof Common.ItemPao>('Common', 'ItemPao') {
  setData({ cfg }: AnyItem): void {
    CommonManager.setItemIconUrl(this.itemIcon, cfg?.icon ?? '');
  }
}
