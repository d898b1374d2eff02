import { component } from '@/layer/layout/component';
import type * as Faxiang from './Faxiang.pkg';
import type { CardRow } from './FaxiangTujianView';

const [WITH_TITLE, WITHOUT] = [367, 300];

export class FaxiangTujianItem extends component<typeof Faxiang.FaxiangTujianItem>(
  'Faxiang',
  'FaxiangTujianItem',
) {
  setData({ entries, title }: CardRow): void {
    this.c2.selectedPage = title === undefined ? 'other' : 'first';
    this.c1.selectedIndex = title ?? 0;
    this.height = title === undefined ? WITHOUT : WITH_TITLE;
    [this.card0, this.card1, this.card2].forEach((card, index) => {
      const entry = entries[index];
      card.visible = !!entry;
      if (entry) card.setData(entry);
    });
  }
}
