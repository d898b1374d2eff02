import { Emitter, type Listener } from '../events/Emitter';
import { UIEvent } from '../events/UIEvent';

/** One of several pages is selected; the layout says what each of them shows. */
export class PageController {
  /** Shows the page in the layout, before the listeners hear of it. */
  _show: ((page: number) => void) | null = null;
  /** Lists whose selected row is the selected page. */
  readonly _followers = new Set<(index: number) => void>();
  #pages: readonly string[];
  #selected: number;
  #events = new Emitter();

  constructor(
    readonly name = '',
    pages: readonly string[] = [],
    selected = 0,
  ) {
    this.#pages = pages;
    this.#selected = selected;
  }

  get pages(): readonly string[] {
    return this.#pages;
  }

  /** The selected index if there is such a page, else -1: all indexes without a page look the same. */
  get _page(): number {
    return this.#pages[this.#selected] === undefined ? -1 : this.#selected;
  }

  addPage(name: string): void {
    this.#pages = [...this.#pages, name];
    this._show?.(this._page);
  }

  /** The selected index stays. */
  clearPages(): void {
    this.#pages = [];
    this._show?.(this._page);
  }

  get selectedIndex(): number {
    return this.#selected;
  }
  set selectedIndex(value: number | string) {
    if (!this.#change(Number(value))) return;
    this.#events.emit(UIEvent.STATE_CHANGED, new UIEvent(UIEvent.STATE_CHANGED, this));
  }

  /** The selected page by name; an unknown one selects none. */
  get selectedPage(): string {
    return this.#pages[this.#selected] ?? '';
  }
  set selectedPage(name: string) {
    this.selectedIndex = this.#pages.indexOf(name);
  }

  /** A page as layouts name it: by its name, or by its index. */
  select(page: number | string): void {
    if (typeof page === 'string') this.selectedPage = page;
    else this.selectedIndex = page;
  }

  shows(page: number | string): boolean {
    return page === (typeof page === 'string' ? this.selectedPage : this.#selected);
  }

  /** Selects without telling the listeners. */
  setSilently(index: number | string): void {
    this.#change(Number(index));
  }

  on(type: string, listener: Listener, owner?: unknown): void {
    this.#events.on(type, listener, owner);
  }

  off(type: string, listener: Listener, owner?: unknown): void {
    this.#events.off(type, listener, owner);
  }

  #change(index: number): boolean {
    if (index === this.#selected) return false;
    this.#selected = index;
    this._show?.(this._page);
    for (const follow of this._followers) follow(index);
    return true;
  }
}
