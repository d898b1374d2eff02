/*
 * Animates display objects by tweening a plain record and copying its values onto the target at
 * every step. The methods choose a start value and a step function, then hand both to `run`,
 * either directly or through `changeOne` for a single property. Each step first checks whether the
 * target is disposed and then leaves it alone, while the tween itself runs on to `onComplete`. A
 * `tweenType` is kept as the tween's `data`, which is how `clearAllTween` finds it later.
 */
import type { PointData } from 'pixi.js';
import type { UIObject } from '@/layer/tree/UIObject';
import type { Ease } from '@/layer/tween/easing';
import { Tweens } from '@/layer/tween/Tweens';
import { type Tween, tween } from '@/layer/tween/tween';

interface TweenOptions<Value, Told extends unknown[] = []> {
  readonly from?: Value;
  readonly to: Value;
  /** Seconds. */
  readonly time: number;
  readonly ease?: Ease;
  /** For `clearAllTween`, which reaches what moves, turns and grows. */
  readonly tweenType?: string;
  readonly onUpdate?: (...told: Told) => void;
  readonly onComplete?: () => void;
}

/** A place to move to, and how. */
type Destination = PointData & Omit<TweenOptions<PointData>, 'from' | 'to' | 'tweenType'>;

/** Moves objects. The end is told even if the object is gone by then, so that whoever waits for it goes on. */
export class GMTweenUtil {
  /**
   * Can be called detached, since `to` names the class and doesn't use `this`.
   */
  static readonly to2 = GMTweenUtil.to;

  /** Moves it from where it is; `clearAllTween` does not reach it. */
  static to(target: UIObject, { x, y, ...options }: Destination): Tween {
    return GMTweenUtil.moveTo(target, { ...options, to: { x, y } });
  }

  static moveTo(target: UIObject, options: TweenOptions<PointData, [x: number, y: number]>): Tween {
    // A given `from` replaces the current place, even at 0, unlike in `moveToX`; without one the
    // spread adds nothing.
    const place = { x: target.x, y: target.y, ...options.from };
    return run(place, options.to, options, () => {
      if (target.disposed) {
        console.info('target is null or destroy');
        return;
      }
      target.setPosition(place.x, place.y);
      // Told after the move, so the callback finds the target already in its new place.
      options.onUpdate?.(place.x, place.y);
    });
  }

  /** A start at 0 means where it is. */
  static moveToX(target: UIObject, options: TweenOptions<number, [target: UIObject, x: number]>): Tween {
    return changeOne(target, 'x', options.from || target.x, options, (x) => options.onUpdate?.(target, x));
  }

  static rotateTo(target: UIObject, options: TweenOptions<number, [target: UIObject, turn: number]>): Tween {
    // A start at 0 counts as none: a target at 90 with `from` 0 and `to` 180 turns from 90 to 180.
    const from = options.from || target.rotation;
    return changeOne(target, 'rotation', from, options, (turn) => options.onUpdate?.(target, turn));
  }

  static alphaTo(target: UIObject, options: TweenOptions<number>): Tween {
    // Without its type the fade is out of reach of `clearAllTween`, even if the caller gave one.
    const alone = { ...options, tweenType: undefined };
    // Here 0 is a real start, so that a fade can begin from fully transparent.
    return changeOne(target, 'alpha', options.from ?? target.alpha, alone, () => options.onUpdate?.());
  }

  static scaleTo(
    target: UIObject,
    options: TweenOptions<PointData> & { readonly DelayTime?: number },
  ): Tween {
    const scale = { x: target.scaleX, y: target.scaleY, ...options.from };
    const step = () => {
      if (target.disposed) return;
      target.setScale(scale.x, scale.y);
      options.onUpdate?.();
    };
    return run(scale, options.to, options, step, options.DelayTime);
  }

  /** Only tells the value. */
  static toDouble(target: UIObject, options: TweenOptions<number, [value: number]>): Tween {
    const record = { value: options.from ?? 0 };
    return run(record, { value: options.to }, { ...options, tweenType: undefined }, () => {
      // A disposed target silences the values, but `onComplete` still comes.
      if (!target.disposed) options.onUpdate?.(record.value);
    });
  }

  static clearTween(tween: Tween | null | undefined): void {
    tween?.stop();
  }

  /** Stops all of a type; none of them completes. */
  static clearAllTween(tweenType: string): void {
    Tweens.gInst().stopAll((one) => one.data === tweenType);
  }
}

/**
 * The `never` lets callers pass options whose `onUpdate` takes differing arguments; it isn't
 * called here, and `told` does that with the right ones.
 */
function changeOne(
  target: UIObject,
  key: 'x' | 'rotation' | 'alpha',
  from: number,
  options: TweenOptions<number, never>,
  told: (value: number) => void,
): Tween {
  // The tween changes this record instead of the target, so the step can decide whether the target
  // may still be written to.
  const record = { value: from };
  return run(record, { value: options.to }, options, () => {
    if (target.disposed) return;
    target[key] = record.value;
    told(record.value);
  });
}

function run<T extends object>(
  values: T,
  end: T,
  { time, ease, tweenType, onComplete }: Omit<TweenOptions<unknown>, 'onUpdate'>,
  step: () => void,
  delay = 0,
): Tween {
  // The delay comes before the change, so `time` doesn't include it: a delay of 1 and a time of 2
  // end after 3 seconds.
  const made = tween<object>(values).wait(delay).to(end, time, ease);
  made.data = tweenType;
  return made.onUpdate(step).onComplete(() => onComplete?.());
}
