import { Clock } from '@/layer/time/Clock';

/** How long the server may take to tell what belongs to a login. */
const LONGEST_MS = 20_000;

/** Learns which messages a login brings, and knows after a reconnection which of them are still to come. */
export class LoginNews {
  readonly #known = new Set<number>();
  #missing = new Set<number>();
  #since = Number.NEGATIVE_INFINITY;

  /** The player logs in, or is back. */
  begin(): void {
    this.#missing = new Set(this.#known);
    this.#since = Clock.gInst().now;
  }

  /** Whether a message is one that was still to come. */
  hear(message: number): boolean {
    if (Clock.gInst().now - this.#since < LONGEST_MS) this.#known.add(message);
    return this.#missing.delete(message);
  }
}
