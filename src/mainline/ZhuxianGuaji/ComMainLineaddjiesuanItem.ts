/*
 * Shows one kind of income after a victory: its icon, the former amount and the gain.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

export class ComMainLineaddjiesuanItem extends component<typeof ZhuxianGuaji.ComMainLineaddjiesuanItem>(
  'ZhuxianGuaji',
  'ComMainLineaddjiesuanItem',
) {
  setData({ cfg, count }: AnyItem, before: number): void {
    CommonManager.setItemIconUrl(this.img_Stats, cfg?.icon ?? '');
    this.txt_count.text = `${before}/m`;
    // The item carries the new total, so 140 after 130 reads +10/m.
    this.txt_add.text = `+${count - before}/m`;
  }
}
