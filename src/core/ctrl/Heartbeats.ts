import { Clock } from '@/layer/time/Clock';
import { NProtoNum } from '@/protocol/NProtoNum';

/** What hasn't been answered by then, though the server speaks, never will be. */
const LONGEST_WAIT_MS = 10_000;

/** Knows what is no longer on its way: the line keeps its order, so the answer to a heartbeat tells of all before it. */
export class Heartbeats {
  /** When those went out that are on their way. */
  #sentAt: number[] = [];

  /** One has gone out. */
  add(): void {
    const { now } = Clock.gInst();
    this.#sentAt = [...this.#sentAt.filter((at) => at > now - LONGEST_WAIT_MS), now];
  }

  /** With this message of the server, all that went out before that moment has arrived. */
  hear(message: number): number {
    const answered = message === NProtoNum.SC_252 ? this.#sentAt.shift() : undefined;
    return Math.max(answered ?? 0, Clock.gInst().now - LONGEST_WAIT_MS);
  }

  forget(): void {
    this.#sentAt = [];
  }
}
