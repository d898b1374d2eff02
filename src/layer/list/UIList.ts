import { Container, type Size } from 'pixi.js';
import { UIEvent } from '../events/UIEvent';
import { Scroller } from '../touch/Scroller';
import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import { UIButton } from '../widgets/UIButton';
import type { ListOptions } from './ListOptions';
import { ListRows } from './ListRows';
import { ListSelection } from './ListSelection';

/**
 * Rows made from one component and filled by a renderer. A plain list keeps a row for each entry; a virtual one
 * has rows only for the entries in view and uses them again and again.
 */
export class UIList<Row extends UIObject = UIComponent> extends UIComponent {
  override _opaque = true;
  /** Fills a row, and sets all of it: it may have shown another entry before. */
  renderer: ((index: number, row: Row) => void) | null = null;
  /** The address of each entry's component, in lists of several kinds. */
  rowUrl: ((index: number) => string) | null = null;
  readonly scroll = new Scroller(this, () => this.#rows.follow());
  override _scroller = this.scroll;
  readonly selection = new ListSelection(() => this.#markRows());

  #content = this.node.container.addChild(new Container());
  #entries: readonly unknown[] = [];
  #rows = new ListRows<Row>(this, {});

  get numItems(): number {
    return this.#rows.places.count;
  }
  /** All rows in view are drawn when this returns, also when the number stays the same. */
  set numItems(count: number) {
    this.#rows.setCount(count);
    this.redraw();
  }

  /** Makes a row for each entry; `draw` fills it as a `renderer` does. */
  show<Entry>(entries: readonly Entry[], draw: (row: Row, entry: Entry, index: number) => void): void {
    this.#entries = entries;
    this.renderer = (index, row) => draw(row, entries[index] as Entry, index);
    this.numItems = entries.length;
  }

  /** The first selected entry, or -1. Code selects without a click. */
  get selectedIndex(): number {
    return this.selection.index;
  }
  set selectedIndex(index: number) {
    this.selection.index = index;
  }

  /** What the selected row stands for. */
  get _chosen(): unknown {
    return this.#entries[this.selectedIndex] ?? this.selectedIndex;
  }

  /** Selects what a row stands for, as a tap does; what is gone stays so. */
  _choose(chosen: unknown): void {
    const index = this.#entries.length ? this.#entries.indexOf(chosen) : Number(chosen);
    const row = index === this.selectedIndex ? null : this.rowAt(index);
    if (!row?._shown) return;
    this.selection.tap(index);
    this.node.events.emit(UIEvent.CLICK_ITEM, row, new UIEvent(UIEvent.CLICK_ITEM, row, row.node));
  }

  get firstInView(): number {
    return this.#rows.places.firstBeyond(this.scroll.position);
  }

  /** What a row measures by its layout. */
  get rowSize(): Size {
    return this.#rows.expectedSize(0);
  }

  override get _content(): Container {
    return this.#content;
  }

  /** The row of an entry, if it is built. */
  rowAt(index: number): Row | null {
    return this.#rows.at(index) as Row | null;
  }

  /** The entry that a row shows, or -1. */
  indexOf(row: UIObject): number {
    return this.#rows.entryOf(row);
  }

  redraw(): void {
    this.#rows.redraw();
    this.scroll._tellChange();
  }

  /** As far as it takes to bring the row into view. */
  scrollTo(index: number, animated = false): void {
    this.scroll._goTo(() => this.#positionShowing(index), animated);
  }

  /** Puts the row first in view, with what comes after it in sight. */
  beginAt(index: number, animated = false): void {
    this.scroll._goTo(() => this.#startOf(index), animated);
  }

  /** Makes the list as long as its rows are together, up to a limit. */
  fit(limit = Number.POSITIVE_INFINITY): void {
    const { places } = this.#rows;
    // What comes into view by it may be longer than expected.
    for (let tries = 0; tries < 9 && places.viewLength !== Math.min(limit, places.length); tries++) {
      const length = Math.min(limit, places.length);
      this.setSize(places.down ? this.width : length, places.down ? length : this.height);
    }
  }

  override dispose(): void {
    if (this.disposed) return;
    this.selection.follow(null);
    this.#rows.dispose();
    super.dispose();
    this.#content.destroy();
  }

  override _setUp(options: ListOptions): void {
    const isLine = options.rows === 'line';
    this._opaque = options.opaque ?? !isLine;
    this.selection.mode = options.selection ?? (isLine ? 'none' : 'one');
    this.#rows = new ListRows<Row>(this, options);
    this.scroll.down = this.#rows.places.down;
  }

  /** A click on a row is told with the row, before it is told as the list's own. */
  override _receive(event: UIEvent, ...details: unknown[]): void {
    if (event.type === UIEvent.CLICK && event.from) {
      const { from: row, target, x, y, touchId } = event;
      const click = new UIEvent(UIEvent.CLICK_ITEM, row, target, x, y, touchId);
      click.currentTarget = this;
      this.node.events.emit(UIEvent.CLICK_ITEM, row, click);
      if (click.stopped) event.stop();
    }
    super._receive(event, ...details);
  }

  override _childClicked(row: UIObject): void {
    const entry = this.indexOf(row);
    if (entry >= 0) this.selection.tap(entry);
  }

  override _childrenChanged(): void {
    this.#rows.adopt();
  }

  _markRow(row: UIObject, entry: number): void {
    if (row instanceof UIButton && this.selection.mode !== 'none') row.selected = this.selection.has(entry);
  }

  protected override _sizeChanged(): void {
    super._sizeChanged();
    this.#rows.places.setView({ width: this.width, height: this.height });
    this.#rows.fill();
    this.scroll._tellChange();
  }

  #markRows(): void {
    for (const row of this.children) this._markRow(row, this.indexOf(row));
  }

  #startOf(index: number): number {
    const { places } = this.#rows;
    return places.count && places.startOf(this.#nearest(index)) - places.margin;
  }

  #nearest(index: number): number {
    return Math.max(0, Math.min(this.numItems - 1, index));
  }

  #positionShowing(index: number): number {
    const { places } = this.#rows;
    if (!places.count) return 0;
    const start = this.#startOf(index);
    const end = places.endOf(this.#nearest(index)) + places.margin;
    const { position, viewLength } = this.scroll;
    return start < position ? start : Math.min(start, Math.max(position, end - viewLength));
  }
}
