import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { type Line, movingPieces } from './movingPieces';

const GROWTH = [0.4, 0.9, 1.1, 1.15];
const FADING = [1, 1, 0.8, 0];

/** Breathes without an end: halos, rings, marked places. */
export function glow(sprite: string, seconds = 1.8): SkeletonSpec {
  return movingPieces([[sprite, 0, seconds * 1000, 'O', [1, 1.06, 1], 0, [1, 0.55, 1]]]);
}

/** Jumps up and is gone: blows, lights, marks of success. */
export function flash(sprite: string, seconds = 0.3): SkeletonSpec {
  return splash(sprite, 1, seconds);
}

/** Throws out what the picture has above its middle, in all directions: petals, sparks. */
export function splash(sprite: string, count = 6, seconds = 0.4): SkeletonSpec {
  const copies = Array.from({ length: count }, (_, copy): Line<string> => {
    const angle = (copy * 360) / count;
    return [sprite, 0, seconds * 1000, 'O', GROWTH, angle, FADING];
  });
  return movingPieces(copies);
}
