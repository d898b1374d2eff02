import type { PointData } from 'pixi.js';
import { Singleton } from '../run';
import { Clock } from '../time/Clock';
import type { UIObject } from '../tree/UIObject';
import { UIButton } from '../widgets/UIButton';
import { pathFrom } from './hitTest';

const PAIR_MS = 250;
const SAME_PLACE = 48;

/** What a player sees under his finger: a button that says something else is another one, whatever its numbers. */
export interface Aim {
  readonly object: UIObject | null;
  readonly words: string;
}

export function aimAt(target: UIObject | null): Aim {
  const button = pathFrom(target).find((object) => object instanceof UIButton);
  return { object: button ?? target, words: button?.title.replace(/\d/g, '') ?? '' };
}

/** The second tap of a quick pair is meant for what the first one hit, not for what has taken its place since. */
export class QuickTaps extends Singleton {
  #last = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, aim: aimAt(null) };

  /** What a finger that comes down now is meant for. */
  aimOf(at: PointData, target: UIObject | null): Aim {
    const { x, y, time, aim } = this.#last;
    const isSecond = Clock.gInst().now - time < PAIR_MS && Math.hypot(at.x - x, at.y - y) < SAME_PLACE;
    return isSecond ? aim : aimAt(target);
  }

  remember({ x, y }: PointData, aim: Aim): void {
    this.#last = { x, y, time: Clock.gInst().now, aim };
  }
}
