import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { SchedulerManager } from './SchedulerManager';
import { ServerTime } from './ServerTime';

/** Counts seconds down on a screen, which stops it when it closes. */
export class Countdown {
  #secondsLeft = 0;
  #tick: ScheduleEntry | undefined;

  constructor(
    /** Hears the seconds left, at once and then every second, the last time 0. */
    private readonly show: (secondsLeft: number) => void,
    /** Runs on a tick, never while the countdown starts. */
    private readonly end?: () => void,
  ) {}

  /** 0 when it doesn't run. */
  get secondsLeft(): number {
    return this.#secondsLeft;
  }

  start(seconds: number): void {
    this.#run(seconds, () => this.#secondsLeft - 1);
  }

  /** Until a moment of the server's time. */
  startUntil(time: number): void {
    const untilThen = () => time - ServerTime.gInst().serverTime;
    this.#run(untilThen(), untilThen);
  }

  stop(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
    this.#secondsLeft = 0;
  }

  #run(seconds: number, next: () => number): void {
    this.stop();
    this.#tick = SchedulerManager.gInst().schedule(() => this.#count(next()), 1);
    this.#show(seconds);
  }

  #count(seconds: number): void {
    if (seconds <= 0) this.stop();
    this.#show(seconds);
    if (seconds <= 0) this.end?.();
  }

  #show(seconds: number): void {
    this.#secondsLeft = Math.max(0, seconds);
    this.show(this.#secondsLeft);
  }
}
