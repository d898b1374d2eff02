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
    if (this.#start) this.#tick = SchedulerManager.gInst().schedule(() => this.#tell(), 1);
    this.#tell();
  }

  stop(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
  }

  get #start(): number {
    return MainLineGuajiVo.gInst().getGuajiInfo().rewardStartTime ?? 0;
  }

  #tell(): void {
    const elapsed = this.#start ? ServerTime.gInst().serverTime - this.#start : 0;
    if (elapsed >= this.most) this.stop();
    this.show(TimeLib.formatTime(Math.max(0, Math.min(elapsed, this.most)), true));
  }
}
