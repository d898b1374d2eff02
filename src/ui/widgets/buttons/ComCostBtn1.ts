import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { type ItemList, makeItemListArr } from '../common/itemLists';
import { NoticeButton } from './NoticeButton';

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
