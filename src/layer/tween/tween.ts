import { guarded } from '../guarded';
import { Clock } from '../time/Clock';
import { EASES, type Ease } from './easing';
import { Tweens } from './Tweens';

type NumbersOf<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };
type Numbers = Record<string, number>;

interface Step {
  readonly seconds: number;
  readonly values: Numbers;
  readonly relative: boolean;
  readonly ease: Ease;
  readonly call?: () => void;
  /** What the step found when it began. */
  from: Numbers | null;
}

const ROUNDING = 1e-6;

/** A chain of changes to the numbers of one object. It runs on its own from the next frame on. */
export class Tween<T extends object = object> {
  readonly sinceFrame = Clock.gInst().frame;
  /** Free for the game. */
  data: unknown;
  timeScale = 1;
  paused = false;

  #steps: Step[] = [];
  #index = 0;
  #passed = 0;
  #endless = false;
  #over = false;
  #completed = false;
  #updated: ((share: number) => void) | null = null;
  #done: (() => void) | null = null;

  constructor(readonly target: T) {}

  /** False for one that was stopped. */
  get completed(): boolean {
    return this.#completed;
  }

  to(values: NumbersOf<T>, seconds: number, ease: Ease = 'linear'): this {
    return this.#add({ values: values as Numbers, seconds, ease });
  }

  /** Changes values by so much. */
  by(values: NumbersOf<T>, seconds: number, ease: Ease = 'linear'): this {
    return this.#add({ values: values as Numbers, seconds, ease, relative: true });
  }

  wait(seconds: number): this {
    return this.#add({ seconds });
  }

  call(callback: () => void): this {
    return this.#add({ call: callback });
  }

  /** Begins anew whenever it has ended. */
  forever(): this {
    this.#endless = true;
    return this;
  }

  /** After every change, with the share of the step's time that has passed. */
  onUpdate(callback: (share: number) => void): this {
    this.#updated = callback;
    return this;
  }

  onComplete(callback: () => void): this {
    this.#done = callback;
    return this;
  }

  /** Leaves everything where it is and never completes. */
  stop(): void {
    this.#over = true;
    Tweens.gInst().remove(this);
  }

  advance(seconds: number): void {
    if (isGone(this.target)) this.stop();
    if (this.paused) return;
    let left: number | null = seconds * this.timeScale;
    while (left !== null && !this.#over) {
      const step = this.#steps[this.#index];
      left = step ? this.#run(step, left) : this.#end(left);
    }
  }

  #add(step: Partial<Step>): this {
    this.#steps.push({ seconds: 0, values: {}, relative: false, ease: 'linear', from: null, ...step });
    return this;
  }

  /** The seconds left for the next step, or null while this one goes on. */
  #run(step: Step, seconds: number): number | null {
    if (this.#passed === 0 && (step.relative || !step.from)) step.from = this.#read(step.values);
    this.#passed += seconds;
    const left = this.#passed - step.seconds;
    const share = left > -ROUNDING ? 1 : this.#passed / step.seconds;
    this.#write(step, share);
    if (share < 1) return null;
    this.#passed = 0;
    this.#index++;
    if (step.call) guarded(step.call);
    return Math.max(0, left);
  }

  #end(left: number): number | null {
    if (this.#endless) {
      this.#index = 0;
      return this.#steps.some((step) => step.seconds > 0) ? left : null;
    }
    this.stop();
    this.#completed = true;
    if (this.#done) guarded(this.#done);
    return null;
  }

  #read(values: Numbers): Numbers {
    const target = this.target as Numbers;
    return Object.fromEntries(Object.keys(values).map((key) => [key, target[key] ?? 0]));
  }

  #write(step: Step, share: number): void {
    const target = this.target as Numbers;
    const changes = Object.entries(step.values);
    const changed = EASES[step.ease](share);
    for (const [key, value] of changes) {
      const from = step.from?.[key] ?? 0;
      const end = step.relative ? from + value : value;
      target[key] = share === 1 ? end : from + (end - from) * changed;
    }
    const updated = this.#updated;
    if (updated && changes.length) guarded(() => updated(share));
  }
}

/**
 * Moves numbers of an object, a node or a plain record, at once and by itself. Steps follow each other; what
 * has to run side by side is a tween each.
 *
 *     tween(card).to({ alpha: 0 }, 0.3, 'sineOut').onComplete(() => card.removeFromParent());
 */
export function tween<T extends object>(target: T): Tween<T> {
  const made = new Tween(target);
  Tweens.gInst().add(made);
  return made;
}

/** Stops every tween of this object, not those of its children; none of them completes. */
export function stopTweens(target: object): void {
  Tweens.gInst().stopAll((tween) => tween.target === target);
}

function isGone(target: { disposed?: boolean; valid?: boolean }): boolean {
  return target.disposed === true || target.valid === false;
}
