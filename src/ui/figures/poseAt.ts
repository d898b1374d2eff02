import type { Curve } from '@/layer/skeleton/SkeletonData';
import { valueAt } from './curves';

/** What a movement can change of a bone. */
export type BoneValue = 'x' | 'y' | 'rotation' | 'scaleX' | 'scaleY' | 'alpha' | 'redness';
export type BoneValues = Partial<Record<BoneValue, number>>;

/** What a value does to a bone. The factor is 1 unless it is said; a delay, in poses, lets a tail follow the body. */
export type Target<V extends string = BoneValue> = readonly [
  bone: string,
  value: V,
  factor?: number,
  delay?: number,
];

export type Channels<V extends string = BoneValue> = Readonly<Record<string, readonly Target<V>[]>>;

const START: Readonly<Record<string, number>> = { scaleX: 1, scaleY: 1 };

/** The bones at a moment of a movement. Several values on one bone add up. */
export function poseAt<V extends string>(
  movement: Readonly<Record<string, Curve>>,
  channels: Channels<V>,
  moment: number,
  loops: boolean,
): Record<string, Partial<Record<V, number>>> {
  const pose: Record<string, Partial<Record<V, number>>> = {};
  for (const [channel, curve] of Object.entries(movement)) {
    for (const [bone, value, factor = 1, delay = 0] of channels[channel] ?? []) {
      pose[bone] ??= {};
      const values = pose[bone];
      values[value] = (values[value] ?? START[value] ?? 0) + valueAt(curve, moment - delay, loops) * factor;
    }
  }
  return pose;
}
