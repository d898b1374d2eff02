import type { PointData } from 'pixi.js';
import { FRAME_MS } from '../time/Clock';
import type { FingerPoint, Gesture } from './Gesture';
import type { Scroller } from './Scroller';

/** Only the last moment before the finger leaves says how fast the content flies on. */
const FLICK_MS = 100;

/** A finger that scrolls. */
export class Pull implements Gesture {
  /** Its way, from the beginning of the touch on. */
  readonly #trail: { readonly time: number; readonly at: number }[] = [];
  #at: number;

  constructor(
    private readonly scroller: Scroller,
    from: FingerPoint,
  ) {
    this.#at = this.#along(from);
    this.#trail.push({ time: from.time, at: this.#at });
  }

  get owner() {
    return this.scroller.owner;
  }

  move(to: FingerPoint): void {
    const at = this.#along(to);
    const by = this.#at - at;
    this.#at = at;
    this.#trail.push({ time: to.time, at });
    this.scroller._pull(by);
  }

  end(liftedAt: number | null): void {
    this.scroller._fly(liftedAt === null ? 0 : this.#speedAt(liftedAt));
  }

  /** In units a frame. */
  #speedAt(time: number): number {
    const recent = this.#trail.findIndex((point) => time - point.time <= FLICK_MS);
    // A slow phone may tell a whole flick as a single move: the point before says how long that took.
    const first = this.#trail[Math.min(recent, this.#trail.length - 2)];
    const ms = first ? time - first.time : 0;
    return first && ms > 0 ? ((first.at - this.#at) / ms) * FRAME_MS : 0;
  }

  #along(point: PointData): number {
    const { x, y } = this.owner.fromRoot(point);
    return this.scroller.down ? y : x;
  }
}
