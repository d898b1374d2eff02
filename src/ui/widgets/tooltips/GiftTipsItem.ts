/*
 * Shows one choice of a pack with its icon, its name in the colour of its quality, and how many
 * the player already owns.
 */
import { EItemSource } from '@/core/enums/BagConst';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { getItemCount } from '../common/costs';
import type { AnyItem } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';

/** One of the things to choose from. */
export class GiftTipsItem extends component<typeof Tips.GiftTipsItem>('Tips', 'GiftTipsItem', UIButton) {
  setData(option: AnyItem, source: EItemSource | undefined): void {
    this.grid.setData(option);
    this.labName.text = option.cfg?.name;
    this.labName.color = ColorUtil.ofQuality(option.quality);
    this.labNum.text = `已拥有:${StringUtil.convertNumber(getItemCount(Number(option.id)), 0)}`;
    // `source` comes apart from the option itself. For any value but the bag, undefined included,
    // the box stays hidden.
    this.boxGroup.visible = source === EItemSource.bag;
  }
}
