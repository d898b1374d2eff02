/*
 * A cost label in two colours of its own that measures itself anew after each text it shows.
 */
import { component } from '@/layer/layout/component';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as Common from '../Common.pkg';
import { CostLabel } from './CostLabel';

const END = 20;

/** As wide as its text. */
export class CostLb1 extends component<typeof Common.CostLb1, CostLabel>('Common', 'CostLb1', CostLabel) {
  protected override readonly colors = { short: ColorUtil.RED1, enough: ColorUtil.GREED1 };

  override showCount(text: string | number, color?: string): void {
    super.showCount(text, color);
    const title = this.getChild('title');
    // The width follows the text just set: a title at x 60 that is 50 wide gives 60 + 50 + 20 =
    // 130.
    if (title) this.width = title.x + title.width + END;
  }
}
