import { component } from '@/layer/layout/component';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as Fabao from './Fabao.pkg';

const ENOUGH = '#fff38b';
const SHORT = '#ff1c11';

/** Something that a step costs. */
export class FabaoCostItem extends component<typeof Fabao.FabaoCostItem>('Fabao', 'FabaoCostItem') {
  setData(item: AnyItem): void {
    this.grid.setData(item);
    this.grid.numLb.text = '';
    const held = CommonUtils.getItemCount(Number(item.id));
    this.starCostLb.text = `${HtmlUtil.font(held, held < item.count ? SHORT : ENOUGH)}/${item.count}`;
  }
}
