import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { type ItemList, makeItemListArr } from '../common/itemLists';
import { NoticeButton } from './NoticeButton';

/** From the picture of the currency to the count, which stand together in the middle. */
const GAP = 8;

/** A button that says what it costs. */
export class ComCostBtn1 extends component<typeof Common.ComCostBtn1, NoticeButton>(
  'Common',
  'ComCostBtn1',
  NoticeButton,
) {
  override get title(): string {
    return super.title;
  }
  override set title(value: string | number) {
    super.title = value;
    Object.assign(this.getChild('freeLb') ?? {}, { text: this.title });
    const count = this.getChild('title') as UIText;
    this.itemIcon.x = count.x + (count.width - count.textWidth) / 2 - this.itemIcon.width - GAP;
  }

  /** Without the picture of a currency the title stands in the middle. */
  setData(icon: number | string): void {
    this.priceCtrl.selectedPage = icon === '' ? 'free' : 'priced';
    if (icon !== '') CommonManager.setItemIconUrl(this.itemIcon, icon);
  }

  /** Shows the first of the costs. */
  setCost(costs: ItemList): void {
    const [cost] = makeItemListArr(costs);
    if (!cost) return;
    this.setData(cost.cfg?.icon ?? '');
    this.title = cost.count;
  }
}
