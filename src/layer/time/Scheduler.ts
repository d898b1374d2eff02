import { guarded } from '../guarded';
import { Roster } from '../Roster';
import { Singleton } from '../run';
import { Clock, FRAME_SECONDS, Phase } from './Clock';

export interface ScheduleEntry {
  readonly owner: object;
  readonly callback: (seconds: number) => void;
  /** Frames between two calls; a fraction below 1 is called several times a frame. */
  readonly interval: number;
  readonly sinceFrame: number;
  readonly repeat: number;
  calls: number;
  waited: number;
  paused: boolean;
  active: boolean;
}

const ROUNDING = 1e-6;

/** Calls back every so many seconds of frame time. Entries belong to an owner and can be cancelled with it. */
export class Scheduler extends Singleton {
  #entries = new Roster<ScheduleEntry>();

  constructor() {
    super();
    Clock.gInst().onFrame(Phase.Schedule, () => this.#runFrame());
  }

  /** The first call comes one interval later; `repeat` 0 never ends. */
  schedule(
    owner: object,
    callback: (seconds: number) => void,
    seconds: number,
    repeat = 0,
    paused = false,
  ): ScheduleEntry {
    const entry: ScheduleEntry = {
      owner,
      callback,
      interval: Math.max(0, seconds) / FRAME_SECONDS,
      sinceFrame: Clock.gInst().frame,
      repeat,
      calls: 0,
      waited: 0,
      paused,
      active: true,
    };
    this.#entries.add(entry);
    return entry;
  }

  cancel(entry: ScheduleEntry | null | undefined): void {
    if (!entry?.active) return;
    entry.active = false;
    this.#entries.remove(entry);
  }

  cancelAll(owner: object): void {
    this.#entries.walk((entry) => {
      if (entry.owner === owner) this.cancel(entry);
    });
  }

  #runFrame(): void {
    const frame = Clock.gInst().frame;
    this.#entries.walk((entry) => {
      if (entry.paused || entry.sinceFrame >= frame) return;
      entry.waited++;
      const due = entry.interval || 1;
      while (entry.active && entry.waited + ROUNDING >= due) {
        entry.waited -= due;
        this.#call(entry, due * FRAME_SECONDS);
      }
    });
  }

  #call(entry: ScheduleEntry, elapsed: number): void {
    entry.calls++;
    if (entry.repeat && entry.calls >= entry.repeat) this.cancel(entry);
    guarded(() => entry.callback(elapsed));
  }
}
