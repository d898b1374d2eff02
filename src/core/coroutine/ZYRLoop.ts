import { Clock, type Timer } from '@/layer/time/Clock';
import { largestFirst } from './largestFirst';
import { sift } from './sift';

/** Whose work a loop runs: it is skipped while asleep and dropped once invalid. */
export interface LoopOwner {
  readonly Id: string;
  readonly IsAwake: boolean;
  readonly IsValid: boolean;
}

export interface LoopEntry {
  /** Stays in the loop as long as it gives true. */
  readonly func: () => boolean;
  readonly actorInst?: LoopOwner | null;
}

/** Calls its entries at an interval of seconds; at 0 only when it is told to. */
export class ZYRLoop {
  /** Seconds between the last two ticks. */
  IntervalTime = 0;
  /** Seconds over all ticks. */
  LostTime = 0;
  readonly #entries: LoopEntry[] = [];
  #timer: Timer | null = null;

  constructor(
    readonly name: string,
    interval: number,
  ) {
    if (interval <= 0) return;
    const clock = Clock.gInst();
    let last = clock.now;
    this.#timer = clock.every(interval * 1000, () => {
      const seconds = (clock.now - last) / 1000;
      last = clock.now;
      this.TimerCallback(seconds);
    });
  }

  /** An entry that joins during a tick is still reached by it. */
  StartLoop(entry: LoopEntry): void {
    this.#entries.push(entry);
  }

  StopAll(): void {
    if (!this.#timer) return;
    Clock.gInst().cancel(this.#timer);
    this.#timer = null;
    this.#entries.length = 0;
  }

  TimerCallback(seconds: number): void {
    this.IntervalTime = seconds;
    this.LostTime += seconds;
    sift(this.#entries, stays);
  }

  Dump(detail: boolean): void {
    console.log(`==loop name:${this.name} count:${this.#entries.length}==`);
    if (!detail) return;
    const counts = new Map<string, number>();
    for (const { actorInst } of this.#entries) {
      const id = actorInst?.Id ?? 'Unknown';
      counts.set(id, (counts.get(id) ?? 0) + 1);
    }
    for (const [id, count] of largestFirst(counts)) console.log(`loop inst:${id}  count:${count}`);
  }
}

function stays({ func, actorInst }: LoopEntry): boolean {
  try {
    if (actorInst && !actorInst.IsValid) return false;
    return actorInst?.IsAwake === false || func();
  } catch (error) {
    console.error(`doLoop err! actor:${actorInst?.Id ?? ''} errmsg:`, error);
    return false;
  }
}
