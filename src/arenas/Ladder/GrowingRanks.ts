import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';

const PAGE = 10;

/** The list of a ladder: each time its end is reached, it grows by a page. */
export class GrowingRanks<Row extends UIObject> {
  /** How many pages are shown, or on their way. */
  rankPage = 1;
  /** The page that was asked for again last, on the way up. */
  upPage = 0;
  lastScrollPos = 0;

  constructor(
    private readonly list: UIList<Row>,
    private readonly ask: (page: number) => void,
    draw: (row: Row, rank: number) => void,
  ) {
    list.renderer = (index, row) => draw(row, index + 1);
  }

  registerEvent(on: boolean): void {
    EventUtil.register(on, this.list, UIEvent.SCROLL, this.#scroll, this);
  }

  /** After each page that has come. */
  draw(): void {
    this.list.numItems = PAGE * this.rankPage;
  }

  /** Asks again for what was lost with the line. */
  recover(known: ReadonlyMap<number, unknown>): void {
    for (let page = 1; page <= this.rankPage; page++) if (!known.has(page)) this.ask(page);
  }

  #scroll(): void {
    const { atEnd, position } = this.list.scroll;
    if (atEnd && this.list.numItems === PAGE * this.rankPage) this.ask(++this.rankPage);
    if (position < this.lastScrollPos) this.#refresh();
    this.lastScrollPos = position;
  }

  /** On the way up the page at the lower edge may have changed meanwhile. */
  #refresh(): void {
    const { contentLength, position, viewLength } = this.list.scroll;
    const shown = Math.min(1, (position + viewLength) / contentLength);
    const page = Math.ceil((shown * this.list.numItems) / PAGE);
    if (page === this.upPage) return;
    console.log('刷新排行页', page);
    this.upPage = page;
    this.ask(page);
  }
}
