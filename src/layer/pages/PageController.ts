import { Emitter, type Listener } from '../events/Emitter';
import { UIEvent } from '../events/UIEvent';

/** One of several pages is selected; the layout says what each of them shows. An unknown page shows nothing. */
export class PageController {
  /** Applies the page to the layout, before the listeners hear of it. */
  _applied: (() => void) | null = null;
  #selected: number;
  #events = new Emitter();

  constructor(
    readonly name = '',
    public pages: string[] = [],
    selected = 0,
  ) {
    this.#selected = selected;
  }

  get selectedIndex(): number {
    return this.#selected;
  }
  set selectedIndex(value: number | string) {
    if (!this.#select(Number(value))) return;
    this.#events.emit(UIEvent.STATE_CHANGED, new UIEvent(UIEvent.STATE_CHANGED, this));
  }

  /** The selected page by name; an unknown one selects none. */
  get selectedPage(): string {
    return this.pages[this.#selected] ?? '';
  }
  set selectedPage(name: string) {
    this.selectedIndex = this.pages.indexOf(name);
  }

  /** Selects without telling the listeners. */
  setSilently(index: number | string): void {
    this.#select(Number(index));
  }

  on(type: string, listener: Listener, owner?: unknown): void {
    this.#events.on(type, listener, owner);
  }

  off(type: string, listener: Listener, owner?: unknown): void {
    this.#events.off(type, listener, owner);
  }

  #select(index: number): boolean {
    if (index === this.#selected) return false;
    this.#selected = index;
    this._applied?.();
    return true;
  }
}
