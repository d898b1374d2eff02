/*
 * Turns the curves of one motion into values of a bone's pose. The constructor brings each curve
 * into one form, a list or null, so that `apply` merely finds how far the motion has come and
 * interpolates. Channels without a curve are left as they are, so the pose has to be put to rest
 * before a new frame.
 */
import type { BonePose } from './BonePose';
import type { Curve, Motion } from './SkeletonData';

type Values = readonly number[] | null;

/** What an animation does with one bone, made for being asked in every frame. */
export class BoneMotion {
  readonly #start: number;
  readonly #seconds: number;
  readonly #after: Motion['after'] | 'ends';
  readonly #x: Values;
  readonly #y: Values;
  readonly #rotation: Values;
  readonly #scaleX: Values;
  readonly #scaleY: Values;
  readonly #alpha: Values;
  readonly #redness: Values;

  constructor(motion: Motion, length: number) {
    this.#start = motion.start ?? 0;
    this.#seconds = motion.seconds ?? length;
    // Without a length of its own a motion spans the whole animation and then holds its last
    // values; with one, the bone vanishes afterwards, unless `after` says otherwise.
    this.#after = motion.after ?? (motion.seconds === undefined ? 'stays' : 'ends');
    this.#x = valuesOf(motion.x);
    this.#y = valuesOf(motion.y);
    this.#rotation = valuesOf(motion.rotation);
    this.#scaleX = valuesOf(motion.scaleX);
    this.#scaleY = valuesOf(motion.scaleY);
    this.#alpha = valuesOf(motion.alpha);
    this.#redness = valuesOf(motion.redness);
  }

  /** Where several animations move a bone, the last of them decides. */
  apply(pose: BonePose, position: number): void {
    // With start 0.2 and 0.4 seconds, position 0.4 gives a share of 0.5.
    let share = (position - this.#start) / this.#seconds;
    if (share < 0 || (share > 1 && this.#after === 'ends')) {
      pose.isSeen = false;
      return;
    }
    // A share of 2.25 repeats as 0.25, or else is held at 1.
    if (share > 1) share = this.#after === 'repeats' ? share % 1 : 1;
    if (this.#x) pose.x = valueAt(this.#x, share);
    if (this.#y) pose.y = valueAt(this.#y, share);
    if (this.#rotation) pose.rotation = valueAt(this.#rotation, share);
    if (this.#scaleX) pose.scaleX = valueAt(this.#scaleX, share);
    if (this.#scaleY) pose.scaleY = valueAt(this.#scaleY, share);
    if (this.#alpha) pose.alpha = valueAt(this.#alpha, share);
    if (this.#redness) pose.redness = valueAt(this.#redness, share);
  }
}

function valuesOf(curve: Curve | undefined): Values {
  return typeof curve === 'number' ? [curve] : (curve ?? null);
}

/**
 * The values are spread evenly: [0, 90, 0] at share 0.25 gives place 0.5, hence 45. At share 1
 * there is no next value, and the last one stands.
 */
function valueAt(values: readonly number[], share: number): number {
  const at = share * (values.length - 1);
  const index = Math.floor(at);
  const from = values[index] ?? 0;
  return from + (at - index) * ((values[index + 1] ?? from) - from);
}
