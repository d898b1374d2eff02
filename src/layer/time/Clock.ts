import { guarded } from '../guarded';
import { Roster } from '../Roster';
import { type RunMember, Singleton } from '../run';

/** What a frame does, in this order; drawing follows once all due frames have run. */
export enum Phase {
  Update,
  Schedule,
  Tween,
  Skeleton,
  LateUpdate,
}

/** A frame always counts this much, so that play is the same on every device. */
export const FRAME_SECONDS = 1 / 60;
export const FRAME_MS = 1000 / 60;
const ROUNDING = 1e-6;
/** Of the way to the middle between two draws. */
const SHIFT = 0.05;

export interface Timer {
  readonly callback: () => void;
  readonly every: number | null;
  due: number;
  active: boolean;
}

export interface Ticker {
  readonly phase: Phase;
  readonly tick: (seconds: number) => void;
  readonly sinceFrame: number;
}

/** The one clock of the run: frames, plain timers and every reading of the time. */
export class Clock extends Singleton implements RunMember {
  /** Frames run so far. */
  frame = 0;
  /** Told when a timer is planned that is due before all others. */
  onEarlierTimer: (() => void) | null = null;
  /** Milliseconds since the clock was last moved. Tests stand still in between, a page does not. */
  sinceMoved: () => number = () => 0;

  #time = Date.now();
  #firstFrameAt = this.#time;
  #timers: Timer[] = [];
  #tickers = [0, 1, 2, 3, 4].map(() => new Roster<Ticker>());

  /** What this run has planned never happens in the next one. */
  endRun(): void {
    for (const timer of this.#timers.splice(0)) timer.active = false;
    for (const tickers of this.#tickers) tickers.clear();
  }

  /** Wall clock in whole milliseconds. */
  get now(): number {
    return Math.floor(this.#present + ROUNDING);
  }

  /** Milliseconds of frame time since the run began. */
  get running(): number {
    return this.frame * FRAME_MS;
  }

  /** Sets the wall clock; what is planned keeps its distance. */
  set(time: number): void {
    const shift = time - this.#time;
    this.#time = time;
    this.#firstFrameAt += shift;
    for (const timer of this.#timers) timer.due += shift;
  }

  after(ms: number, callback: () => void): Timer {
    return this.#plan(ms, null, callback);
  }

  every(ms: number, callback: () => void): Timer {
    return this.#plan(ms, Math.max(1, ms), callback);
  }

  cancel(timer: Timer | null | undefined): void {
    if (!timer?.active) return;
    timer.active = false;
    this.#timers.splice(this.#timers.indexOf(timer), 1);
  }

  /** Calls back in every frame from the next one on, until it is given to `stopTicking`. */
  onFrame(phase: Phase, tick: (seconds: number) => void): Ticker {
    const ticker = { phase, tick, sinceFrame: this.frame };
    this.#tickers[phase]?.add(ticker);
    return ticker;
  }

  stopTicking(ticker: Ticker | null | undefined): void {
    if (ticker) this.#tickers[ticker.phase]?.remove(ticker);
  }

  /** When the next timer is due, as `now` counts; endless when there is none. */
  get nextTimerAt(): number {
    return this.#timers[0]?.due ?? Number.POSITIVE_INFINITY;
  }

  /** Runs timers and frames in the order of their time; `settle` lets promises go on between two of them. */
  async advance(ms: number, settle: () => Promise<unknown> = () => Promise.resolve()): Promise<void> {
    const end = this.#time + ms;
    await settle();
    while (this.#runNext(end)) await settle();
    this.#time = Math.max(this.#time, end);
  }

  /** Runs timers alone; frames stay due. One that has missed turns, as in a page that slept, is called once. */
  async passTime(ms: number): Promise<void> {
    this.#time += ms;
    for (let timer = this.#timers[0]; timer && timer.due <= this.#time + ROUNDING; timer = this.#timers[0]) {
      this.#fire(timer);
      await null;
    }
  }

  /** Forgets what frames are due for longer than this: the app was in the background, or has stalled. */
  dropFrames(ms = 0): void {
    const late = this.#time - ms - this.#nextFrameAt;
    if (late > 0) this.#firstFrameAt += late;
  }

  /**
   * Moves the frames a little, called at each draw: those that are due just when the screen draws would come now none,
   * now two at a time.
   */
  steadyFrames(): void {
    const distance = this.#nextFrameAt - this.#time;
    this.#firstFrameAt += (FRAME_MS / 2 - distance) * SHIFT;
  }

  get #present(): number {
    return this.#time + this.sinceMoved();
  }

  get #nextFrameAt(): number {
    return this.#firstFrameAt + (this.frame + 1) * FRAME_MS;
  }

  #plan(ms: number, every: number | null, callback: () => void): Timer {
    const timer = { callback, every, due: this.#present + Math.max(0, ms), active: true };
    this.#queue(timer);
    return timer;
  }

  #queue(timer: Timer): void {
    const later = this.#timers.findIndex((other) => other.due > timer.due);
    this.#timers.splice(later < 0 ? this.#timers.length : later, 0, timer);
    if (this.#timers[0] === timer) this.onEarlierTimer?.();
  }

  #runNext(end: number): boolean {
    const timer = this.#timers[0];
    const frameAt = this.#nextFrameAt;
    if (timer && timer.due <= end + ROUNDING && timer.due <= frameAt + ROUNDING) this.#fire(timer);
    else if (frameAt <= end + ROUNDING) this.#runFrame(frameAt);
    else return false;
    return true;
  }

  #fire(timer: Timer): void {
    this.#time = Math.max(this.#time, timer.due);
    this.#timers.shift();
    if (timer.every === null) timer.active = false;
    else {
      const missed = Math.floor((this.#time - timer.due + ROUNDING) / timer.every);
      timer.due += (1 + missed) * timer.every;
      this.#queue(timer);
    }
    guarded(timer.callback);
  }

  #runFrame(at: number): void {
    this.#time = Math.max(this.#time, at);
    this.frame++;
    for (const tickers of this.#tickers) {
      tickers.walk((ticker) => {
        if (ticker.sinceFrame < this.frame) guarded(() => ticker.tick(FRAME_SECONDS));
      });
    }
  }
}
