import type { BonePose, Pose, SkeletonSpec } from '@/layer/skeleton/SkeletonData';

/** Breathes and sways without an end: halos, rings, marked places. */
export function glow(sprite: string, seconds = 1.8): SkeletonSpec {
  const at = (rotation: number, scale: number, alpha: number) =>
    all(1, () => ({ rotation, scaleX: scale, scaleY: scale, alpha }));
  return effect(sprite, 1, seconds, [at(0, 1, 1), at(8, 1.08, 0.55), at(0, 1, 1), at(-8, 1.08, 0.55)]);
}

/** Jumps up and is gone: blows, lights, marks of success. */
export function flash(sprite: string, seconds = 0.3): SkeletonSpec {
  const at = (scale: number, alpha: number) => all(1, () => ({ scaleX: scale, scaleY: scale, alpha }));
  return effect(sprite, 1, seconds, [at(0.4, 1), at(0.9, 1), at(1.1, 0.8), at(1.15, 0)]);
}

/** Throws out small things, which fall and fade: petals, sparks, coins. */
export function splash(sprite: string, count: number, size: number, seconds = 0.5): SkeletonSpec {
  const at = (distance: number, fall: number, scale: number, alpha: number) =>
    all(count, (piece) => {
      const angle = (piece / count) * 2 * Math.PI;
      const [x, y] = [distance * Math.sin(angle), fall - distance * Math.cos(angle)];
      return {
        x,
        y,
        rotation: piece * (360 / count) + distance,
        scaleX: scale * size,
        scaleY: scale * size,
        alpha,
      };
    });
  return effect(sprite, count, seconds, [
    at(6, 0, 0.4, 1),
    at(40, 0, 1, 1),
    at(58, 8, 0.9, 0.7),
    at(66, 26, 0.7, 0),
  ]);
}

/** The same picture once or several times, with the one animation that callers play if they name none. */
function effect(sprite: string, count: number, seconds: number, poses: Pose[]): SkeletonSpec {
  const bones = Array.from({ length: count }, (_, piece) => ({
    name: String(piece),
    at: [0, 0] as const,
    picture: { sprite },
  }));
  return { bones, animations: [{ name: 'Idle', seconds, poses }] };
}

function all(count: number, pose: (piece: number) => BonePose): Pose {
  return Object.fromEntries(Array.from({ length: count }, (_, piece) => [String(piece), pose(piece)]));
}
