/*
 * Fills a floating line with the icon, name and count of an item.
 */
import { component } from '@/layer/layout/component';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Common from '../Common.pkg';
import type { AnyItem } from '../common/itemLists';

const GAP = 2;
const RIM = 4;

/** A floating line for something that the player has gained. */
export class MainItemTips extends component<typeof Common.MainItemTips>('Common', 'MainItemTips') {
  setData(item: AnyItem): void {
    this.grid.setData(item);
    this.grid.isShowTips = false;
    this.nameLb.text = item.cfg?.name;
    // A missing quality counts as 0, and one without a colour gets a white outline.
    this.nameLb.outline = [ColorUtil.color1[item.quality ?? 0] ?? ColorUtil.WHITE, RIM];
    this.countLb.text = `x${item.count}`;
    // Names differ in width, so the count is placed once the name is set.
    this.countLb.x = this.nameLb.x + this.nameLb.width + GAP;
  }
}
