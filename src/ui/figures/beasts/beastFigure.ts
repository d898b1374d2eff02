/*
 * Turns a beast, a size and its strikes into a skeleton with animations. Seated rigs branch off
 * early; for the others each moment of a movement becomes a pose through the rig's channels, then
 * `standing` fits the legs. Loading the module also registers the builder with `provideBeasts`.
 */
import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { animationsOf, type Gait, type Movement, type Strikes } from '../animationsOf';
import { provideBeasts } from '../figureTables';
import { motionsOf } from '../motionsOf';
import { type BoneValues, poseAt } from '../poseAt';
import { beastBones, formOf, type Size } from './beastBones';
import { channelsOf } from './channelsOf';
import { GAITS } from './gaits/gaits';
import type { Rig } from './Rig';
import { type Beast, rigOf } from './rigOf';
import { seatedFigure } from './seatedFigure';
import { standing } from './standing';

/** A beast as a portrait, or as a small model for battles and maps. */
export function beastFigure(beast: Beast, size: Size, strikes: Strikes): SkeletonSpec {
  const rig = rigOf(beast);
  if (rig.gait === 'seated') return seatedFigure(beast);
  const channels = channelsOf(rig);
  const { unit } = formOf(beast, size);
  const act = (movement: Movement, loops: boolean) =>
    motionsOf(movement, loops, (moment) => {
      const pose = standing(poseAt(movement, channels, moment, loops), rig);
      // Scaling comes last because `standing` reckons in the rig's pixels. With a unit of 0.5 an x
      // of 50 becomes 25, which the root's scale of 1.28 enlarges again.
      return unit === 1 ? pose : sized(pose, unit);
    });
  // The later spread wins, so a borrowed movement replaces the gait's own.
  const gait = { ...GAITS[rig.gait], ...movesOf(rig) };
  return { bones: beastBones(beast, size), animations: animationsOf(gait, strikes, act, rig.tempo) };
}

/** The movements that it has from other gaits. */
function movesOf({ moves }: Rig): Partial<Gait> {
  return Object.fromEntries(
    Object.entries(moves ?? {}).map(([name, gait]) => [name, GAITS[gait][name as keyof Gait]]),
  );
}

/**
 * Only offsets depend on the picture's size; turns, scales and alpha pass unchanged.
 */
function sized(pose: Readonly<Record<string, BoneValues>>, unit: number): Record<string, BoneValues> {
  return Object.fromEntries(
    Object.entries(pose).map(([bone, { x = 0, y = 0, ...values }]) => [
      bone,
      { ...values, x: x * unit, y: y * unit },
    ]),
  );
}

provideBeasts(beastFigure);
