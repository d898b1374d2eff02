import rigs from '@art/beasts/rigs.json';
import type { Pair } from '@/layer/layout/layout';
import type { Bone, SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { animationsOf, type Gait, type Movement, type Strikes } from '../animationsOf';
import { motionsOf } from '../motionsOf';
import { partBone } from '../partBone';
import { type BoneValues, poseAt } from '../poseAt';
import { channelsOf } from './channelsOf';
import { GAITS } from './gaits/gaits';
import type { Rig } from './Rig';
import { standing } from './standing';

/** Other coats of a beast: the same joints and movements. */
const COATS = { 'kun-coral': 'kun', 'kun-violet': 'kun' } as const;

export type Beast = keyof typeof rigs | keyof typeof COATS;

/** Models have pictures of their own, half as large, drawn for battles and maps. They face left, portraits right. */
const SIZES = {
  portrait: { unit: 1, scale: [1, 1], suffix: '' },
  model: { unit: 0.5, scale: [-1.28, 1.28], suffix: '-s' },
} as const;

type Size = keyof typeof SIZES;

/** Where something that isn't a part of the body hangs. */
const EXTRA = { stays: 'root', goes: 'ground', carries: 'air', held: 'figure' } as const;
/** The middle of a beast, about which it turns. */
const MIDDLE = -0.42;

/** A beast as a portrait, or as a small model for battles and maps. */
export function beastFigure(beast: Beast, size: Size, strikes: Strikes): SkeletonSpec {
  const rig = rigOf(beast);
  const gait = { ...GAITS[rig.gait], ...movesOf(rig) };
  const channels = channelsOf(rig);
  const act = (movement: Movement, loops: boolean) =>
    motionsOf(movement, loops, (moment) => {
      const pose = standing(poseAt(movement, channels, moment, loops), rig);
      return size === 'model' ? halved(pose) : pose;
    });
  return { bones: bonesOf(beast, rig, size), animations: animationsOf(gait, strikes, act, rig.tempo) };
}

function rigOf(beast: Beast): Rig {
  const name = beast in COATS ? COATS[beast as keyof typeof COATS] : beast;
  return rigs[name as keyof typeof rigs] as unknown as Rig;
}

function movesOf({ moves }: Rig): Partial<Gait> {
  return Object.fromEntries(
    Object.entries(moves ?? {}).map(([name, gait]) => [name, GAITS[gait][name as keyof Gait]]),
  );
}

function bonesOf(beast: Beast, rig: Rig, size: Size): Bone[] {
  const { unit, scale, suffix } = SIZES[size];
  const sized = ([x, y]: Pair): Pair => [x * unit, y * unit];
  return [
    { name: 'root', at: [0, 0], scale },
    { name: 'ground', parent: 'root', at: [0, 0] },
    ...partBone('shadow', 'shadow', 'ground', { at: [0, 0], scale: [1.6 * unit, 1.6 * unit] }),
    { name: 'air', parent: 'ground', at: [0, 0] },
    { name: 'weight', parent: 'air', at: [0, 0] },
    { name: 'figure', parent: 'weight', at: sized([0, MIDDLE * rig.origin[1]]), isWhole: true },
    ...rig.parts.map(({ bone, parent, at, pivot }) => ({
      name: bone,
      parent: parent ?? (bone === 'extra' ? EXTRA[rig.extra ?? 'held'] : 'figure'),
      at: sized(at),
      picture: { sprite: `beasts/${beast}/${bone}${suffix}`, pivot: sized(pivot) },
    })),
  ];
}

function halved(pose: Readonly<Record<string, BoneValues>>): Record<string, BoneValues> {
  return Object.fromEntries(
    Object.entries(pose).map(([bone, { x = 0, y = 0, ...values }]) => [
      bone,
      { ...values, x: x / 2, y: y / 2 },
    ]),
  );
}
