import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { SchedulerManager } from './SchedulerManager';

/** What a screen does every second. It starts that as it opens, and stops it as it closes. */
export class EverySecond {
  #tick: ScheduleEntry | undefined;

  constructor(private readonly act: () => void) {}

  /** For the first time after a second. A screen may open again while it is shown. */
  start(): void {
    this.stop();
    this.#tick = SchedulerManager.gInst().schedule(this.act, 1);
  }

  stop(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
  }
}
