import type { Pair } from '@/layer/layout/layout';
import type { Bone } from '@/layer/skeleton/SkeletonData';
import { partBone } from '../partBone';
import { type Beast, isCoat, kindOf, rigOf } from './rigOf';

/** How a beast is drawn: models face left, portraits right. */
interface Form {
  /** Pixels of its pictures for each of the rig. */
  readonly unit: number;
  readonly scale: Pair;
  readonly suffix: string;
}

const PORTRAIT: Form = { unit: 1, scale: [1, 1], suffix: '' };
/** The size of a portrait in battles and on maps. */
const SMALL = 0.64;

export type Size = 'portrait' | 'model';

/** Models have pictures of their own, half as large and drawn for that; only further coats do without. */
export function formOf(beast: Beast, size: Size): Form {
  if (size === 'portrait') return PORTRAIT;
  const unit = isCoat(beast) ? 1 : 0.5;
  return { unit, scale: [-SMALL / unit, SMALL / unit], suffix: isCoat(beast) ? '' : '-s' };
}

const EXTRA = 'extra';
/** What it hangs on. */
const HOLDERS = { stays: 'root', goes: 'ground', carries: 'air', held: 'figure' } as const;
/** The middle of a beast, about which it turns. */
const MIDDLE = -0.42;

/** A beast stands on "ground", is lifted with "air" and pressed with "weight"; "figure" is all of its body. */
export function beastBones(beast: Beast, size: Size): Bone[] {
  const { unit, scale, suffix } = formOf(beast, size);
  const rig = rigOf(beast);
  const sized = ([x, y]: Pair): Pair => [x * unit, y * unit];
  const holderOf = (bone: string) => (bone === EXTRA ? HOLDERS[rig.extra ?? 'held'] : 'figure');
  return [
    { name: 'root', at: [0, 0], scale },
    { name: 'ground', parent: 'root', at: [0, 0] },
    ...partBone('shadow', 'shadow', 'ground', { at: [0, 0], scale: [1.6 * unit, 1.6 * unit] }),
    { name: 'air', parent: 'ground', at: [0, 0] },
    { name: 'weight', parent: 'air', at: [0, 0] },
    { name: 'figure', parent: 'weight', at: sized([0, MIDDLE * rig.origin[1]]), isWhole: true },
    ...rig.parts.map(({ bone, parent = holderOf(bone), at, pivot }) => {
      const owner = bone === EXTRA && isCoat(beast) ? kindOf(beast) : beast;
      const picture = { sprite: `beasts/${owner}/${bone}${suffix}`, pivot: sized(pivot) };
      return { name: bone, parent, at: sized(at), picture };
    }),
  ];
}
