import type { PointData, Size } from 'pixi.js';
import type { RowsLayout } from './ListOptions';

/** Start and end of an entry's line along the way of scrolling, and the entry's place in the line. */
interface Spot {
  readonly line: number;
  readonly start: number;
  readonly end: number;
  readonly aside: number;
}

const SHARE_BEFORE = { start: 0, middle: 0.5, end: 1 };

/** Places entries by their sizes, and no more of them than are asked for. */
export class RowPlaces {
  readonly down: boolean;
  readonly #layout: RowsLayout;
  readonly #gap: { aside: number; along: number };
  readonly #padding: { aside: number; along: number };
  #view: Size = { width: 0, height: 0 };
  /** Null for an entry that takes no room. */
  #sizes: (Size | null)[] = [];
  #spots: Spot[] = [];

  constructor(layout: RowsLayout) {
    const { rows, gap = 0, padding = 0 } = layout;
    const [besides, between] = typeof gap === 'number' ? [gap, gap] : gap;
    const [x, y] = typeof padding === 'number' ? [padding, padding] : padding;
    this.down = rows !== 'across' && rows !== 'line';
    this.#layout = layout;
    this.#gap = { aside: besides, along: between };
    this.#padding = this.down ? { aside: x, along: y } : { aside: y, along: x };
  }

  get count(): number {
    return this.#sizes.length;
  }

  /** Of the whole content. */
  get length(): number {
    return this.count && this.#spot(this.count - 1).end + this.#padding.along;
  }

  /** From one beginning to the next when it begins anew after its last entry. */
  get round(): number {
    return this.count && this.endOf(this.count - 1) + this.#gap.along - this.#padding.along;
  }

  get viewLength(): number {
    return this.#along(this.#view);
  }

  /** The room at both ends. */
  get margin(): number {
    return this.#padding.along;
  }

  /** New entries count as large as they are expected to be. */
  setCount(count: number, expected: (entry: number) => Size): void {
    this.#sizes.length = Math.min(this.count, count);
    this.#forgetFrom(this.count - 1);
    while (this.count < count) this.#sizes.push(expected(this.count));
  }

  setView(view: Size): void {
    this.#view = view;
    this.#forgetFrom(0);
  }

  /** True when the entry had another size until now. */
  setSize(entry: number, size: Size | null): boolean {
    const known = this.#sizes[entry];
    if (known?.width === size?.width && known?.height === size?.height) return false;
    this.#sizes[entry] = size;
    this.#forgetFrom(entry);
    return true;
  }

  startOf(entry: number): number {
    return this.#spot(entry).start;
  }

  endOf(entry: number): number {
    return this.#spot(entry).end;
  }

  /** The top left corner of an entry. */
  placeOf(entry: number): PointData {
    const { start, aside } = this.#spot(entry);
    return this.down
      ? { x: aside, y: start }
      : { x: start + this.#lead(this.#view.width - this.length), y: aside };
  }

  /** The first entry that reaches beyond a position. */
  firstBeyond(position: number): number {
    while (this.#spots.length < this.count && (this.#spots.at(-1)?.end ?? 0) <= position) this.#addLine();
    let [low, high] = [0, Math.max(0, this.#spots.length - 1)];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.endOf(middle) > position) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  #spot(entry: number): Spot {
    while (this.#spots.length <= entry) this.#addLine();
    return this.#spots[entry] as Spot;
  }

  #addLine(): void {
    const first = this.#spots.length;
    const last = this.#spots.at(-1);
    const sizes = this.#lineFrom(first);
    const shown = sizes.filter((size) => size !== null);
    const line = last ? last.line + 1 : 0;
    const start = last ? last.end + (shown.length ? this.#gap.along : 0) : this.#padding.along;
    const end = start + Math.max(0, ...shown.map((size) => this.#along(size)));
    const asides = this.#asides(shown, line);
    for (const size of sizes) this.#spots.push({ line, start, end, aside: size ? (asides.shift() ?? 0) : 0 });
  }

  /** The entries that make up the next line; hidden ones don't count. */
  #lineFrom(first: number): (Size | null)[] {
    let room = this.#perLine;
    let end = first;
    while (end < this.count && room > 0) if (this.#sizes[end++]) room--;
    return this.#sizes.slice(first, end);
  }

  #asides(sizes: readonly Size[], line: number): number[] {
    const widths = sizes.map((size) => this.#aside(size));
    const gap = this.#gap.aside;
    const isSnake = this.#layout.rows === 'snake';
    const full = isSnake ? (widths[0] ?? 0) * this.#perLine : widths.reduce((sum, width) => sum + width, 0);
    const length = full + gap * ((isSnake ? this.#perLine : widths.length) - 1);
    const lead = this.#padding.aside + (this.down ? this.#lead(this.#room - length) : 0);
    let offset = 0;
    return widths.map((width) => {
      const aside = isSnake && line % 2 ? length - offset - width : offset;
      offset += width + gap;
      return lead + aside;
    });
  }

  get #perLine(): number {
    const { rows = 'down', perLine } = this.#layout;
    if (rows !== 'grid' && rows !== 'snake') return 1;
    if (perLine) return perLine;
    const width = this.#aside(this.#sizes.find((size) => size !== null) ?? { width: 0, height: 0 });
    return Math.max(1, Math.floor((this.#room + this.#gap.aside) / (width + this.#gap.aside)));
  }

  /** Across the way of scrolling. */
  get #room(): number {
    return this.#aside(this.#view) - 2 * this.#padding.aside;
  }

  /** What stays free before the rows when they leave so much. */
  #lead(free: number): number {
    return Math.max(0, free) * SHARE_BEFORE[this.#layout.align ?? 'start'];
  }

  #forgetFrom(entry: number): void {
    let first = Math.max(0, Math.min(entry, this.#spots.length));
    const line = this.#spots[first]?.line;
    while (first > 0 && this.#spots[first - 1]?.line === line) first--;
    this.#spots.length = first;
  }

  #along({ width, height }: Size): number {
    return this.down ? height : width;
  }

  #aside({ width, height }: Size): number {
    return this.down ? width : height;
  }
}
