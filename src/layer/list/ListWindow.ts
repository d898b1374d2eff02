/*
 * Works out which entries of a list stand in view and where, from the row places and the scroll
 * position. `measure` hands the length to the scroller and settles whether the content loops;
 * `placeOf` and `entries` rely on that, so it has to run again once sizes have changed. `slide`
 * then moves the content to the scroll position, or shrinks it when the rows form a line.
 */
import type { PointData } from 'pixi.js';
import { clipToBox } from '../pictures/masks';
import type { Scroller } from '../touch/Scroller';
import type { UIComponent } from '../tree/UIComponent';
import type { ListOptions } from './ListOptions';
import { RowPlaces } from './RowPlaces';

/** What a list's view shows of its content. */
export class ListWindow {
  readonly places: RowPlaces;
  /** Short lists that fit their view don't begin anew. */
  #loops = false;

  constructor(
    private readonly list: UIComponent,
    private readonly scroll: Scroller,
    private readonly options: ListOptions,
  ) {
    this.places = new RowPlaces(options);
    this.places.setView({ width: list.width, height: list.height });
  }

  /** The entries whose rows are to stand in the list. Goes by the sizes as they are at each step. */
  *entries(): Generator<number> {
    const { places, options } = this;
    if (options.virtual && places.count) yield* this.#inView();
    else for (let entry = 0; entry < places.count; entry++) yield entry;
  }

  placeOf(entry: number): PointData {
    const { places, scroll } = this;
    const { x, y } = places.placeOf(entry);
    // An entry wholly behind the position has come round again: with a round of 320 and the
    // position at 250, the entry from 0 to 120 stands at 320.
    if (!this.#loops || places.endOf(entry) > scroll.position) return { x, y };
    return places.down ? { x, y: y + places.round } : { x: x + places.round, y };
  }

  /** Tells the scroller how long all is. `shift` keeps what is in view in its place. */
  measure(shift = 0): void {
    const { places, scroll, options } = this;
    const { viewLength } = places;
    const length = this.#isLine ? viewLength : places.length;
    // The surplus must cover the first entry, or that entry would be needed at both ends of the
    // view at once. 320 in a view of 200 leaves 120, just enough for a first entry of 120.
    this.#loops =
      !!options.endless && length > viewLength && length - viewLength >= places.endOf(0) - places.startOf(0);
    scroll._measure(viewLength, this.#loops ? places.round : length, this.#loops, shift);
  }

  slide(): void {
    const { list, places, scroll } = this;
    if (list.disposed) return;
    if (this.#isLine) {
      this.#shrink();
      return;
    }
    const at = -Math.round(scroll.position);
    list._content.position.set(places.down ? 0 : at, places.down ? at : 0);
    if (!list._clips && places.length > places.viewLength) clipToBox(list);
  }

  get #isLine(): boolean {
    return this.options.rows === 'line';
  }

  #shrink(): void {
    const { list, places } = this;
    // `|| 1` turns the 0 / 0 of an empty list in an empty view into 1.
    const scale = Math.min(1, places.viewLength / places.length || 1);
    list._content.scale.set(scale);
    list._content.y = (list.height * (1 - scale)) / 2;
  }

  *#inView(): Generator<number> {
    const { places, scroll } = this;
    const { count } = places;
    const first = places.firstBeyond(scroll.position);
    for (let index = first; index < first + count; index++) {
      const isNextRound = index >= count;
      const start = places.startOf(index % count) + (isNextRound ? places.round : 0);
      if (start >= scroll.position + scroll.viewLength || (isNextRound && !this.#loops)) return;
      yield index % count;
    }
  }
}
