import type { Pair } from '../layout/layout';
import { BoneMotion } from './BoneMotion';

export interface BonePicture {
  readonly sprite: string;
  /** The bone's turning point in the picture; its middle when it isn't said. */
  readonly pivot?: Pair;
  /** Lights up what lies below. */
  readonly isLight?: boolean;
}

/** A part that turns about a point and takes along what hangs on it. */
export interface Bone {
  readonly name: string;
  readonly parent?: string;
  /** The turning point, counted from the feet of the figure, down and to the right. */
  readonly at: Pair;
  readonly rotation?: number;
  readonly scale?: Pair;
  readonly alpha?: number;
  /** The figure fades with it as one picture: its parts don't shine through each other. */
  readonly isWhole?: boolean;
  readonly picture?: BonePicture;
}

/** Values evenly spread over a stretch of time, or one that stays. Between two of them it changes evenly. */
export type Curve = number | readonly number[];

/** What an animation makes of a bone: multiplied with its scale, added to all else. */
export interface Motion {
  readonly x?: Curve;
  readonly y?: Curve;
  readonly rotation?: Curve;
  readonly scaleX?: Curve;
  readonly scaleY?: Curve;
  readonly alpha?: Curve;
  /** From 0 to 1: how much of green and blue it loses. */
  readonly redness?: Curve;
  /** A stretch of the animation, in seconds; without it the bone moves all the time. Else it isn't seen before… */
  readonly start?: number;
  readonly seconds?: number;
  /** … and after it, unless it stays as it is or begins anew. */
  readonly after?: 'stays' | 'repeats';
}

/** By the bones' names. */
export type Motions = Readonly<Record<string, Motion>>;

export interface FrameEvent {
  readonly seconds: number;
  readonly name: string;
  /** A whole number, a fraction and a text that belong to the event. */
  readonly int?: number;
  readonly float?: number;
  readonly text?: string;
}

export interface Animation {
  readonly name: string;
  /** Infinity for one without an end, whose bones have times of their own. */
  readonly seconds: number;
  /** Asked for when it is drawn for the first time. */
  readonly motions: Motions;
  readonly events?: readonly FrameEvent[];
}

export interface SkeletonSpec {
  /** In the order of drawing. */
  readonly bones: readonly Bone[];
  readonly animations: readonly Animation[];
  /** Other pictures for some bones, by the skin's name. */
  readonly skins?: Readonly<Record<string, Readonly<Record<string, BonePicture>>>>;
}

/** A figure's parts and what they can do; shared by all that show it. */
export class SkeletonData {
  readonly bones: readonly Bone[];
  readonly animations: readonly Animation[];
  readonly skins: NonNullable<SkeletonSpec['skins']>;
  /** The place of each bone's parent in the list, or -1. */
  readonly parents: readonly number[];
  /** Places in the list, parents before what hangs on them. */
  readonly fromRoot: readonly number[];
  #motions = new Map<Animation, readonly (BoneMotion | null)[]>();

  constructor({ bones, animations, skins = {} }: SkeletonSpec) {
    this.bones = bones;
    this.animations = animations;
    this.skins = skins;
    this.parents = bones.map(({ parent }) => bones.findIndex((bone) => bone.name === parent));
    const depth = (index: number): number => (index < 0 ? 0 : 1 + depth(this.parents[index] ?? -1));
    this.fromRoot = bones.map((_, index) => index).sort((a, b) => depth(a) - depth(b));
  }

  /** By name, or by its position, 1 being the first. */
  findAnimation(which: string | number): Animation | null {
    if (typeof which === 'number') return this.animations[which - 1] ?? null;
    return this.animations.find((animation) => animation.name === which) ?? null;
  }

  /** In the order of the bones. */
  motionsOf(animation: Animation): readonly (BoneMotion | null)[] {
    const known = this.#motions.get(animation);
    if (known) return known;
    const { motions, seconds } = animation;
    const made = this.bones.map(({ name }) => {
      const motion = motions[name];
      return motion ? new BoneMotion(motion, seconds) : null;
    });
    this.#motions.set(animation, made);
    return made;
  }
}
