/*
 * Shows one kind of income as an icon and an amount.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

export class ComMainLineguaji extends component<typeof ZhuxianGuaji.ComMainLineguaji>(
  'ZhuxianGuaji',
  'ComMainLineguaji',
) {
  setData({ cfg, count }: AnyItem): void {
    // An item without a table row gets an empty icon name.
    CommonManager.setItemIconUrl(this.img_Stats, cfg?.icon ?? '');
    this.txt_count.text = `${count}/m`;
  }
}
