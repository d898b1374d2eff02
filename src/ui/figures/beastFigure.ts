import type { Bone } from '@/layer/skeleton/SkeletonData';
import { partBone, placeOf } from './partBone';

export type Camp = 'fire' | 'water' | 'wood' | 'earth' | 'light' | 'dark';

/** Icons that show no more than a head; it rises out of what its camp has at its feet. */
const HEADS = new Set(
  `dragon-face lion wolf fox bear panda polar-bear unicorn horse-face tiger-face cat-face rabbit-face raccoon
  frog boar moose koala monkey-face`.split(/\s+/),
);
const LOOKING_RIGHT = new Set(['phoenix-bird']);
const MIDDLE = -204;

const PORTRAIT_SIZE = 352;
/** Models have pictures of their own, drawn as large as a battle shows them. */
export const MODEL_SIZE = 132;
/** From the foot of a portrait to the middle of the beast. */
const LIFT = 208;

/** A beast as a portrait, with all that its camp adds, or as a small model that goes to battle. */
export function beastBones(icon: string, camp: Camp, size: 'portrait' | 'model'): Bone[] {
  const isHead = HEADS.has(icon);
  const adorned = size === 'portrait' || isHead;
  const scale = size === 'portrait' ? 1 : 0.5;
  // Beasts move to the right; mirrored as a whole they face left, as all models do.
  const facing = size === 'portrait' && LOOKING_RIGHT.has(icon) ? 1 : -1;
  return [
    { name: 'ground', at: [0, 0], scale: [scale * facing, scale] },
    ...partBone('shadow', 'shadow', 'ground', { at: [0, 0], scale: [1.6, 1.6] }),
    { name: 'air', parent: 'ground', at: [0, 0] },
    { name: 'figure', parent: 'air', at: [0, MIDDLE] },
    ...(adorned ? sides(camp) : []),
    ...(size === 'model' ? [model(icon, isHead)] : portrait(icon, isHead)),
    ...(adorned ? front('front', camp, isHead) : []),
    ...front('blaze', camp, false, { alpha: 0 }),
  ];
}

function sides(camp: Camp): Bone[] {
  const [x, y] = placeOf(`${camp}-side`)?.at ?? [0, 0];
  const at = [x, y - 218] as const;
  return [
    ...partBone('rightSide', `${camp}-side`, 'figure', { at }),
    ...partBone('leftSide', `${camp}-side`, 'figure', { at, scale: [-1, 1] }),
  ];
}

function front(name: string, camp: Camp, isHead: boolean, more: Partial<Bone> = {}): Bone[] {
  const scale = isHead ? 1.18 : 1;
  return partBone(name, `${camp}-front`, 'ground', {
    at: [0, isHead ? -22 : 0],
    scale: [scale, scale],
    ...more,
  });
}

/** Most icons can't be cut and move as a whole. */
function portrait(icon: string, isHead: boolean): Bone[] {
  if (icon === 'phoenix-bird') return phoenix();
  const picture = { sprite: `beings-beast-${icon}`, pivot: [192, 400] } as const;
  return [{ ...animal(icon, isHead ? 0.95 : 1), at: [0, isHead ? 25 : 4], picture }];
}

function model(icon: string, isHead: boolean): Bone {
  const scale = isHead ? 0.95 : 1;
  const y = (isHead ? 25 : 34) - LIFT * scale;
  const picture = { sprite: `beings-model-${icon}` };
  return { ...animal(icon, (scale * PORTRAIT_SIZE) / MODEL_SIZE), at: [0, y], picture };
}

function animal(icon: string, scale: number): Omit<Bone, 'at'> {
  return { name: 'animal', parent: 'figure', scale: [LOOKING_RIGHT.has(icon) ? scale : -scale, scale] };
}

function phoenix(): Bone[] {
  const parts = { leftWing: 'wing-left', tail: 'tail', trunk: 'body', head: 'head', rightWing: 'wing-right' };
  return [
    { name: 'body', parent: 'figure', at: [0, MIDDLE + 40] },
    ...Object.entries(parts).flatMap(([name, part]) => {
      const [x, y] = placeOf(`phoenix-${part}`)?.at ?? [0, 0];
      return partBone(name, `phoenix-${part}`, 'body', { at: [x, y + MIDDLE] });
    }),
  ];
}
