import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import { TimeLib } from '@/core/time/TimeLib';
import type { ScheduleEntry } from '@/layer/time/Scheduler';

/** Shows on a screen how long the player has idled since the last claim. */
export class IdleClock {
  #tick: ScheduleEntry | undefined;

  constructor(
    private readonly show: (time: string) => void,
    /** The seconds at which it stands still. */
    private readonly most = Infinity,
  ) {}

  start(): void {
    this.stop();
    this.#show(Math.min(this.#elapsed, this.most));
    if (this.#elapsed < this.most && this.#start) {
      this.#tick = SchedulerManager.gInst().schedule(() => this.#count(), 1);
    }
  }

  stop(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
  }

  get #start(): number {
    return MainLineGuajiVo.gInst().getGuajiInfo().rewardStartTime ?? 0;
  }

  get #elapsed(): number {
    return this.#start ? ServerTime.gInst().serverTime - this.#start : 0;
  }

  #count(): void {
    this.#show(this.#elapsed);
    if (this.#elapsed >= this.most) this.stop();
  }

  #show(seconds: number): void {
    this.show(TimeLib.formatTime(Math.max(0, seconds), true));
  }
}
