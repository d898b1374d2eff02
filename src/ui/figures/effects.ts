import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';

/** Breathes without an end: halos, rings, marked places. */
export function glow(sprite: string, seconds = 1.8): SkeletonSpec {
  return effect(sprite, 1, seconds, [
    { scale: 1, alpha: 1 },
    { scale: 1.06, alpha: 0.55 },
    { scale: 1, alpha: 1 },
  ]);
}

/** Jumps up and is gone: blows, lights, marks of success. */
export function flash(sprite: string, seconds = 0.3): SkeletonSpec {
  return effect(sprite, 1, seconds, FLASH);
}

/** Throws out what the picture has above its middle, in all directions: petals, sparks. */
export function splash(sprite: string, count = 6, seconds = 0.4): SkeletonSpec {
  return effect(sprite, count, seconds, FLASH);
}

interface Look {
  readonly scale: number;
  readonly alpha: number;
}

const FLASH: readonly Look[] = [
  { scale: 0.4, alpha: 1 },
  { scale: 0.9, alpha: 1 },
  { scale: 1.1, alpha: 0.8 },
  { scale: 1.15, alpha: 0 },
];

/** Copies of a picture, turned about its middle, with the one animation that callers play if they name none. */
function effect(sprite: string, count: number, seconds: number, looks: readonly Look[]): SkeletonSpec {
  const copies = Array.from({ length: count }, (_, copy) => String(copy));
  const bones = copies.map((name, copy) => ({
    name,
    at: [0, 0] as const,
    rotation: (copy * 360) / count,
    picture: { sprite },
  }));
  const curve = (value: (look: Look) => number) => looks.map(value);
  const motion = {
    scaleX: curve(({ scale }) => scale),
    scaleY: curve(({ scale }) => scale),
    alpha: curve(({ alpha }) => alpha - 1),
  };
  const motions = Object.fromEntries(copies.map((name) => [name, motion]));
  return { bones, animations: [{ name: 'Idle', seconds, motions }] };
}
