import { Clock, FRAME_SECONDS } from '../time/Clock';
import type { Animation, FrameEvent } from './SkeletonData';

const ROUNDING = 1e-6;

/** What has happened on a track in a stretch of time. */
export interface Progress {
  readonly events: readonly FrameEvent[];
  /** How often the animation has come to its end. */
  readonly passes: number;
}

/** An animation at play. One that does not exist ends at once, so that whoever waits for it goes on. */
export class Track {
  readonly sinceFrame = Clock.gInst().frame;
  position = 0;
  /** Events up to here are told. */
  #told = -1;
  #isOver = false;

  constructor(
    readonly name: string,
    readonly animation: Animation | null,
    readonly loop: boolean,
  ) {}

  /** Whether it has come to its end, and stays there. */
  get isOver(): boolean {
    return this.#isOver;
  }

  /** Gives nothing if nothing has happened, as in most frames. */
  advance(seconds: number): Progress | null {
    if (this.#isOver) return null;
    if (!this.animation) return this.#end([], this.loop ? 0 : 1);
    const length = Math.max(this.animation.seconds, FRAME_SECONDS);
    this.position += seconds;
    if (!this.animation.events?.length && this.position < length - ROUNDING) return null;
    const events: FrameEvent[] = [];
    let passes = 0;
    for (;;) {
      events.push(...this.#eventsUntil(this.position));
      if (this.position < length - ROUNDING) return { events, passes };
      passes++;
      if (!this.loop) return this.#end(events, passes);
      this.position = Math.max(0, this.position - length);
      this.#told = -1;
    }
  }

  #end(events: FrameEvent[], passes: number): Progress {
    this.#isOver = true;
    this.position = this.animation?.seconds ?? 0;
    return { events, passes };
  }

  #eventsUntil(position: number): FrameEvent[] {
    const from = this.#told;
    this.#told = position + ROUNDING;
    return (this.animation?.events ?? []).filter(({ seconds }) => seconds > from && seconds <= this.#told);
  }
}
