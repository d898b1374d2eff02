import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { PageController } from '@/layer/pages/PageController';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as YaoLing from './YaoLing.pkg';

const ENOUGH = '#fff38b';
const SHORT = '#ff1c11';

/** What something costs, and how much of it the player has. */
export class YaoLingCost extends component<typeof YaoLing.YaoLingCost>('YaoLing', 'YaoLingCost') {
  setData(item: AnyItem): void {
    const held = CommonUtils.getItemCount(Number(item.id));
    this.grid.setData(item);
    this.grid.numLb.text = '';
    const [owned = '', needed] = [held, item.count].map((count) => StringUtil.convertNumber(count, 0));
    this.lab_num.text = `${HtmlUtil.color(owned, held >= item.count ? ENOUGH : SHORT)}/${needed}`;
  }
}

interface Priced {
  readonly cost1: YaoLingCost;
  readonly cost2: YaoLingCost;
  readonly costCtrl: PageController;
}

/** Shows what a step costs, up to two things. */
export function showCosts({ cost1, cost2, costCtrl }: Priced, [first, second]: readonly AnyItem[]): void {
  costCtrl.selectedIndex = Number(Boolean(first)) + Number(Boolean(second));
  if (first) cost1.setData(first);
  if (second) cost2.setData(second);
}
