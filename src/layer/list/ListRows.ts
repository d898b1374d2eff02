import type { PointData, Size } from 'pixi.js';
import { guarded } from '../guarded';
import { addressOf } from '../layout/address';
import { PackageItems } from '../layout/PackageItems';
import type { UIObject } from '../tree/UIObject';
import { stopTweens } from '../tween/tween';
import type { ListOptions } from './ListOptions';
import { ListWindow } from './ListWindow';
import type { RowPlaces } from './RowPlaces';
import { RowPool } from './RowPool';
import type { UIList } from './UIList';

interface Built {
  entry: number;
  /** Where the list has put the row; callers may have moved it since. */
  place: PointData;
  isDrawn: boolean;
}

/** Builds, draws and places the rows of a list: all of them, or in a virtual list those in view. */
export class ListRows<Row extends UIObject> {
  readonly places: RowPlaces;
  readonly #window: ListWindow;
  readonly #address: string;
  #pool = new RowPool();
  #built = new Map<UIObject, Built>();
  /** Counts the fillings: one that is overtaken, by a renderer that fills the list anew, gives up. */
  #round = 0;
  #isFilling = false;

  constructor(
    private readonly list: UIList<Row>,
    private readonly options: ListOptions,
  ) {
    const [pkg = '', item = ''] = options.item?.split('/') ?? [];
    this.#address = addressOf(pkg, item);
    this.#window = new ListWindow(list, list.scroll, options);
    this.places = this.#window.places;
  }

  setCount(count: number): void {
    this.places.setCount(count, (entry) => this.expectedSize(entry));
  }

  /** By the layout of the entry's component. */
  expectedSize(entry: number): Size {
    const [width, height] = PackageItems.gInst().find(this.#addressFor(entry))?.item.size ?? [0, 0];
    return { width, height };
  }

  at(entry: number): UIObject | null {
    if (!this.options.virtual) return this.list.getChildAt(entry);
    for (const [row, built] of this.#built) if (built.entry === entry) return row;
    return null;
  }

  entryOf(row: UIObject): number {
    return this.#built.get(row)?.entry ?? -1;
  }

  redraw(): void {
    for (const built of this.#built.values()) built.isDrawn = false;
    this.fill();
  }

  /** After a change of the position. */
  follow(): void {
    if (this.options.virtual) this.fill();
    else this.#window.slide();
  }

  /** After rows were added, taken off, resized, shown or hidden by others. */
  adopt(): void {
    if (this.#isFilling) return;
    if (!this.options.virtual) this.#adoptChildren();
    for (const [row, { entry }] of this.#built) this.places.setSize(entry, roomFor(row));
    this.fill();
    this.list.scroll._tellChange();
  }

  /** Draws the rows in view that aren't drawn yet. */
  fill(): void {
    if (this.list.disposed) return;
    const round = ++this.#round;
    this.#isFilling = true;
    try {
      this.#window.measure();
      while (this.#drawMissing(round));
    } finally {
      if (round === this.#round) this.#isFilling = false;
    }
    if (round !== this.#round) return;
    this.#window.measure();
    this.#straighten();
    this.#window.slide();
  }

  dispose(): void {
    this.#isFilling = true;
    this.#pool.dispose();
  }

  /** True when it has drawn rows, since those may be shorter or longer than expected. */
  #drawMissing(round: number): boolean {
    const inView = new Set(this.#window.entries());
    for (const [row, { entry }] of [...this.#built].reverse()) if (!inView.has(entry)) this.#takeOff(row);
    const anchor = this.#anchor(inView);
    let hasDrawn = false;
    for (const entry of this.#window.entries()) {
      const known = this.at(entry);
      if (known && this.#built.get(known)?.isDrawn) continue;
      const row = this.#draw(entry);
      if (round !== this.#round) return false;
      const anchoredAt = this.places.startOf(anchor);
      const hasChanged = this.places.setSize(entry, roomFor(row));
      if (hasChanged && this.options.virtual) this.#window.measure(this.places.startOf(anchor) - anchoredAt);
      hasDrawn = true;
    }
    return hasDrawn;
  }

  #draw(entry: number): UIObject {
    const row = this.#rowFor(entry);
    const place = this.#window.placeOf(entry);
    this.#built.set(row, { entry, place, isDrawn: true });
    stopTweens(row);
    row._corner = place;
    row.setScale(1, 1);
    row.alpha = 1;
    this.list._markRow(row, entry);
    guarded(() => this.list.renderer?.(entry, row as Row));
    return row;
  }

  #rowFor(entry: number): UIObject {
    const address = this.#addressFor(entry);
    const known = this.at(entry);
    if (known && this.#pool.suits(known, address)) return known;
    if (known) this.#takeOff(known);
    const row = this.#pool.take(address);
    row._opaque ??= true;
    row.visible = true;
    return this.list.addChildAt(row, this.options.virtual ? this.#countBefore(entry) : entry);
  }

  #addressFor(entry: number): string {
    return this.list.rowUrl?.(entry) ?? this.#address;
  }

  #countBefore(entry: number): number {
    return [...this.#built.values()].filter((built) => built.entry < entry).length;
  }

  #takeOff(row: UIObject): void {
    this.#built.delete(row);
    this.list.removeChild(row);
    this.#pool.give(row, this.#address);
  }

  #adoptChildren(): void {
    const { children } = this.list;
    const known = this.#built;
    this.#built = new Map(
      children.map((row, entry) => {
        row._opaque ??= true;
        const { place = { x: row.x, y: row.y }, isDrawn = true } = known.get(row) ?? {};
        return [row, { entry, place, isDrawn }];
      }),
    );
    this.setCount(children.length);
  }

  /** What stays in place while rows above it turn out to be longer or shorter. */
  #anchor(inView: ReadonlySet<number>): number {
    if (!this.options.virtual) return 0;
    for (const entry of inView) if (this.at(entry)) return entry;
    return inView.values().next().value ?? 0;
  }

  /** Moves rows whose place has changed since they were put there, by the difference alone. */
  #straighten(): void {
    for (const [row, built] of this.#built) {
      const { x, y } = this.#window.placeOf(built.entry);
      row.setPosition(row.x + x - built.place.x, row.y + y - built.place.y);
      built.place = { x, y };
    }
  }
}

/** Nothing for a row that code or a page has hidden. */
function roomFor({ _shown, width, height }: UIObject): Size | null {
  return _shown ? { width, height } : null;
}
