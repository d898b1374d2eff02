import { ItemVo } from '@/core/items/ItemVo';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { type AnyItem, makeItemListArr } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';

/** The things of which one is chosen. */
export class TipsGiftComp extends component<typeof Tips.TipsGiftComp>('Tips', 'TipsGiftComp') {
  setData(vo: ItemVo): void {
    const options = makeItemListArr(vo.cfg?.reward ?? []);
    const isSameDay = allOfOneDay(options.map(dayOf));
    this.list.show(options, (row, option) => {
      row.setData(option, vo.source);
      row.visible = isSameDay || ServerTime.gInst().openDays >= dayOf(option);
    });
    this.list.selectedIndex = -1;
    this.list.scroll.toStart();
  }

  fit(limit: number): void {
    this.list.fit(limit);
    this.height = this.list.height;
  }
}

/** From which day of the server on the thing is offered. */
function dayOf(option: AnyItem): number {
  return option instanceof ItemVo ? (option.cfg?.day ?? 0) : 0;
}

/** Days of 0 before the first other one go with any. */
function allOfOneDay(days: readonly number[]): boolean {
  const first = days.find((day) => day !== 0) ?? 0;
  return days.slice(days.indexOf(first)).every((day) => day === first);
}
