import { Clock } from '@/layer/time/Clock';

const LONGEST_WAIT_MS = 5000;

/**
 * A request that is not sent again before its answer: behind what is free may stand what costs something, and on a
 * slow line the button doesn't say so yet.
 */
export class SingleRequest {
  #sentAt = Number.NEGATIVE_INFINITY;

  get isWaiting(): boolean {
    return Clock.gInst().now - this.#sentAt < LONGEST_WAIT_MS;
  }

  /** Whether it may be sent now; then it is taken for sent. */
  begin(): boolean {
    if (this.isWaiting) return false;
    this.#sentAt = Clock.gInst().now;
    return true;
  }

  /** The answer is here. */
  end(): void {
    this.#sentAt = Number.NEGATIVE_INFINITY;
  }
}
