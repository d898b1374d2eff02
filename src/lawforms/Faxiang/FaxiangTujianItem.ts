/*
 * Fills one row with its cards and makes it taller when it carries a title.
 */
import { component } from '@/layer/layout/component';
import type * as Faxiang from './Faxiang.pkg';
import type { CardRow } from './FaxiangTujianView';

const [WITH_TITLE, WITHOUT] = [367, 300];
const FROM_CARD_TO_CARD = 212;

/** Up to three cards, in the middle of their row. */
export class FaxiangTujianItem extends component<typeof Faxiang.FaxiangTujianItem>(
  'Faxiang',
  'FaxiangTujianItem',
) {
  setData({ entries, title }: CardRow): void {
    // The test is for undefined, since a title of 0 is a valid page index.
    this.c2.selectedPage = title === undefined ? 'other' : 'first';
    this.c1.selectedIndex = title ?? 0;
    this.height = title === undefined ? WITHOUT : WITH_TITLE;
    const cards = [this.card0, this.card1, this.card2];
    // Two entries give (3 - 2) * 212 / 2 = 106, one gives 212 and three give 0.
    const indent = ((cards.length - entries.length) * FROM_CARD_TO_CARD) / 2;
    cards.forEach((card, index) => {
      const entry = entries[index];
      // Counted from the laid out position, so a row that is filled again does not drift.
      card.x = card.laidOut.x + indent;
      card.visible = !!entry;
      if (entry) card.setData(entry);
    });
  }
}
