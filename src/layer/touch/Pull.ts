import type { PointData } from 'pixi.js';
import { Clock, FRAME_SECONDS } from '../time/Clock';
import type { Gesture } from './Gesture';
import type { Scroller } from './Scroller';

/** Only the last moment before the finger leaves says how fast the content flies on. */
const FLICK_MS = 100;

/** A finger that scrolls. */
export class Pull implements Gesture {
  #trail: { readonly time: number; readonly at: number }[] = [];
  #at: number;

  constructor(
    private readonly scroller: Scroller,
    from: PointData,
  ) {
    this.#at = this.#along(from);
  }

  get owner() {
    return this.scroller.owner;
  }

  move(to: PointData): void {
    const at = this.#along(to);
    const by = this.#at - at;
    this.#at = at;
    this.#trail = [...this.#recent(), { time: Clock.gInst().now, at }];
    this.scroller._pull(by);
  }

  end(cancelled: boolean): void {
    const first = this.#recent()[0];
    const ms = first ? Clock.gInst().now - first.time : 0;
    const isFlick = first && ms > 0 && !cancelled;
    this.scroller._fly(isFlick ? ((first.at - this.#at) / ms) * 1000 * FRAME_SECONDS : 0);
  }

  #recent() {
    const since = Clock.gInst().now - FLICK_MS;
    return this.#trail.filter(({ time }) => time >= since);
  }

  #along(point: PointData): number {
    const { x, y } = this.owner.fromRoot(point);
    return this.scroller.down ? y : x;
  }
}
