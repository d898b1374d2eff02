import type { Motion, Motions } from '@/layer/skeleton/SkeletonData';
import type { Movement } from './animationsOf';
import { lengthOf } from './curves';
import type { BoneValues } from './poseAt';

/** Moments between two poses: so close that feet don't slide on the way. */
const STEPS = 6;

/** All moments of a movement, bone by bone. */
export function motionsOf(
  movement: Movement,
  loops: boolean,
  poseAt: (moment: number) => Readonly<Record<string, BoneValues>>,
): Motions {
  const poses = lengthOf(movement);
  const count = (loops ? poses : poses - 1) * STEPS + 1;
  const motions: Record<string, Record<string, number[]>> = {};
  for (let index = 0; index < count; index++) {
    for (const [bone, values] of Object.entries(poseAt(index / STEPS))) {
      motions[bone] ??= {};
      for (const [name, value] of Object.entries(values)) {
        motions[bone][name] ??= [];
        motions[bone][name].push(value);
      }
    }
  }
  return motions as Record<string, Motion>;
}
