/*
 * Starts a timer when a touch begins and calls the long-press callback as soon as it runs out,
 * with the finger still down. The end of the touch then decides whether it was a tap.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { guarded } from '@/layer/guarded';
import { Clock, type Timer } from '@/layer/time/Clock';
import type { UIObject } from '@/layer/tree/UIObject';

/** Tells a long press on an object from a short tap. */
export class LongPress {
  #timer: Timer | null = null;

  constructor(
    readonly target: UIObject,
    private readonly threshold: number,
    private readonly onLongPress: () => void,
    private readonly onClick: () => void,
  ) {
    target.on(UIEvent.TOUCH_BEGIN, this.#begin, this);
    target.on(UIEvent.TOUCH_END, this.#end, this);
  }

  dispose(): void {
    Clock.gInst().cancel(this.#timer);
    this.target.off(UIEvent.TOUCH_BEGIN, this.#begin, this);
    this.target.off(UIEvent.TOUCH_END, this.#end, this);
  }

  #begin(event: UIEvent): void {
    event.claim();
    Clock.gInst().cancel(this.#timer);
    this.#timer = Clock.gInst().after(this.threshold, this.onLongPress);
  }

  #end(event: UIEvent): void {
    // Has to be read before the cancel below: a timer still active means that the threshold was
    // not reached.
    const isShort = this.#timer?.active;
    Clock.gInst().cancel(this.#timer);
    const isInside = this.target._covers(this.target.fromRoot(event));
    if (isShort && !event.cancelled && isInside) guarded(this.onClick);
  }
}
