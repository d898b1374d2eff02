import { Singleton } from '@/layer/run';
import { type ScheduleEntry, Scheduler } from '@/layer/time/Scheduler';

type Callback = (seconds: number) => void;

/** Where the game plans its repeated and later work. A return to the login screen ends all of it. */
export class SchedulerManager extends Singleton {
  readonly unscheduleScriptEntry = this.unschedule;
  #owner: object | null = null;

  init(owner: object): void {
    this.#owner = owner;
  }

  /** Calls back every so many seconds, `repeat` times or, at 0, for ever. */
  schedule(callback: Callback, seconds: number, repeat = 0, paused = false): ScheduleEntry | undefined {
    if (this.#owner) return Scheduler.gInst().schedule(this.#owner, callback, seconds, repeat, paused);
    console.warn('SchedulerManager 未初始化，请先调用 SchedulerManager.init(target: Component)');
    return undefined;
  }

  scheduleOnce(seconds: number, callback: Callback): ScheduleEntry | undefined {
    return this.schedule(callback, seconds, 1);
  }

  scheduleNextFrame(callback: Callback): ScheduleEntry | undefined {
    return this.scheduleOnce(0, callback);
  }

  /** Bears a missing handle and one that has ended. */
  unschedule(handle: ScheduleEntry | null | undefined): void {
    Scheduler.gInst().cancel(handle);
  }

  unscheduleAll(): void {
    if (this.#owner) Scheduler.gInst().cancelAll(this.#owner);
  }
}
