import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { Pair } from '@/layer/layout';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIObject } from '@/layer/tree/UIObject';

const TICK = 0.02;
const RADIANS_A_TICK = (1.2 * Math.PI) / 180;
/** Half the length and half the height of the way, and how it leans. */
const [LENGTH, HEIGHT] = [80, 25];
const LEAN = (-20 * Math.PI) / 180;

/** Two things on one way. */
interface Orbit {
  readonly centre: Pair;
  readonly things: readonly [UIObject, UIObject];
}

/** Things that circle in pairs on leaning ways, larger in front than behind. */
export class Orbits {
  /** All pairs share it, so each one is a tick ahead of the one before. */
  #angle = 0;
  #turning: ScheduleEntry | undefined;

  constructor(private readonly orbits: readonly Orbit[]) {}

  start(): void {
    this.#show(true);
    this.#turning ??= SchedulerManager.gInst().schedule(() => this.#turn(), TICK);
  }

  stop(): void {
    SchedulerManager.gInst().unschedule(this.#turning);
    this.#turning = undefined;
    this.#show(false);
  }

  #show(on: boolean): void {
    for (const { things } of this.orbits) for (const thing of things) thing.visible = on;
  }

  #turn(): void {
    for (const { centre, things } of this.orbits) {
      const [first, second] = things;
      this.#angle = (this.#angle + RADIANS_A_TICK) % (2 * Math.PI);
      put(first, centre, this.#angle);
      put(second, centre, this.#angle + Math.PI);
      if (first.scaleX < second.scaleX) layOver(first, second);
      else layOver(second, first);
    }
  }
}

function layOver(far: UIObject, near: UIObject): void {
  const { parent } = near;
  if (!parent || parent.getChildIndex(near) > parent.getChildIndex(far)) return;
  parent.setChildIndex(near, parent.getChildIndex(far));
}

function put(thing: UIObject, [left, top]: Pair, angle: number): void {
  const [x0, y0] = [-Math.cos(angle) * LENGTH, Math.sin(angle) * HEIGHT];
  const x = x0 * Math.cos(LEAN) - y0 * Math.sin(LEAN);
  const y = x0 * Math.sin(LEAN) + y0 * Math.cos(LEAN);
  const scale = 0.7 + (0.4 * (y + HEIGHT)) / (2 * HEIGHT);
  thing.setScale(scale, scale);
  thing.setPosition(left + x, top + y);
}
