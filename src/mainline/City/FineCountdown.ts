import { DateUtil } from '@/core/time/DateUtil';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { ScheduleEntry } from '@/layer/time/Scheduler';

/** Frames that a sleeping app has missed are made up when it is so far off. */
const MOST_OFF_MS = 1000;

/** Counts hundredths of a second. */
export class FineCountdown {
  #left = 0;
  #tick: ScheduleEntry | undefined;

  constructor(
    /** Hears the time left, and an empty text when it is over. */
    private readonly show: (text: string) => void,
  ) {}

  /** Told every second how many are left; 0 ends it. */
  follow(seconds: number): void {
    const left = seconds * 1000;
    if (seconds <= 0 || !this.#tick?.active || Math.abs(left - this.#left) > MOST_OFF_MS) this.#left = left;
    if (seconds <= 0) this.#end();
    else if (!this.#tick?.active)
      this.#tick = SchedulerManager.gInst().schedule((passed) => this.#count(passed), 0);
  }

  #count(seconds: number): void {
    this.#left -= seconds * 1000;
    if (this.#left > 0) this.show(DateUtil.formatTimeMS(this.#left).text);
    else this.#end();
  }

  #end(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
    this.show('');
  }
}
