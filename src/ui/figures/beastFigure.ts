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
    ...(icon === 'phoenix-bird' ? phoenix() : [animal(icon, isHead, adorned)]),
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
function animal(icon: string, isHead: boolean, adorned: boolean): Bone {
  const scale = isHead ? 0.95 : 1;
  const ground = adorned ? 4 : 34;
  return {
    name: 'animal',
    parent: 'figure',
    at: [0, isHead ? 25 : ground],
    scale: [LOOKING_RIGHT.has(icon) ? scale : -scale, scale],
    picture: { sprite: `beings-beast-${icon}`, pivot: [192, 400] },
  };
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
