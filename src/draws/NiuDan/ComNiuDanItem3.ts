/*
 * A button that carries the icon and the amount of one cost. Where an item has no config row, the
 * icon address is left empty; the count is shown as it comes.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as NiuDan from './NiuDan.pkg';

/** Draws, and says for how much. */
export class ComNiuDanItem3 extends component<typeof NiuDan.ComNiuDanItem3, UIButton>(
  'NiuDan',
  'ComNiuDanItem3',
  UIButton,
) {
  setCost({ cfg, count }: AnyItem): void {
    CommonManager.setItemIconUrl(this.img_icon, cfg?.icon ?? '');
    this.txt_num.text = count;
  }
}
