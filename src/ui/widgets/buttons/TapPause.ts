import { Clock } from '@/layer/time/Clock';

const PAUSE_MS = 600;

/** When something else has come under the finger, taps are still meant for what was there: only a pause ends that. */
export class TapPause {
  #since = Number.NEGATIVE_INFINITY;

  begin(): void {
    this.#since = Clock.gInst().now;
  }

  /** Whether a tap counts; one that doesn't begins the pause anew. */
  accept(): boolean {
    const isOver = Clock.gInst().now - this.#since >= PAUSE_MS;
    if (!isOver) this.begin();
    return isOver;
  }
}
