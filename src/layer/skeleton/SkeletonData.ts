import type { Pair } from '../layout/layout';

export interface BonePicture {
  readonly sprite: string;
  /** The bone's turning point in the picture; its middle when it isn't said. */
  readonly pivot?: Pair;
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
  readonly picture?: BonePicture;
}

/** What an animation makes of a bone: multiplied with its scale, added to all else. */
export interface BonePose {
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  alpha?: number;
  /** From 0 to 1: how much of green and blue it loses. */
  redness?: number;
}

export type Pose = Readonly<Record<string, BonePose>>;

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
  readonly seconds: number;
  /** Evenly spread over the length. Played in a loop, the last leads on to the first. */
  readonly poses: readonly Pose[];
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
}
