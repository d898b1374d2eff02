/*
 * Describes how eggs and cards move, as plain data that a player of animations reads. `eggRests`
 * builds a skeleton for any egg's sprite, with the animations that the nest asks for by name. The
 * other exports are lists of pieces that each have a start, a duration, a place and courses of
 * scale, rotation and opacity. Start and duration have to add up when a piece should last to the
 * end: in `eggOpens` the nest runs 0 + 2600, and the column 1320 + 1280.
 */
import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { cardGlows } from '@/ui/figures/celebrations';
import type { Line } from '@/ui/figures/movingPieces';

/**
 * The pivot of the egg's picture: breathing and rocking both happen about this point.
 */
const FOOT = [140, 300] as const;

/** An egg breathes, and rocks when somebody in it knocks. */
export function eggRests(sprite: string): SkeletonSpec {
  // The motions below find their bone by the name `egg`, so both have to change together.
  const bones = [{ name: 'egg', at: [0, 0], picture: { sprite: `eggs/${sprite}`, pivot: FOOT } }] as const;
  const breathes = { scaleX: [1, 0.992, 1], scaleY: [1, 1.014, 1] };
  // Both courses start and end at 0, so the egg is upright again when the nest goes back to
  // `Idle`.
  const rocks = { rotation: [0, -5, 6, -6, 7, -4, 2, 0], y: [0, 0, -8, 0, -12, 0, 0, 0] };
  return {
    bones,
    animations: [
      { name: 'Idle', seconds: 3, motions: { egg: breathes } },
      { name: 'Attack', seconds: 0.9, motions: { egg: rocks } },
    ],
  };
}

/** O foot of the egg. It rocks, cracks and opens, and light comes out of it. */
export const eggOpens: readonly Line[] = [
  ['ui/rays-soft', 760, 1840, 'O+0-130', [0.2, 1.2, 1.6], [0, -30], [0, 0.9, 0.9, 0.6]],
  ['eggs/spirit', 0, 700, 'O', 1, [0, -5, 6, -7, 7, -6, 5, 0], 1],
  ['eggs/crack', 700, 640, 'O', [1, 1.03, 1, 1.05, 1.07], [0, 6, -7, 7, -8, 5], 1],
  ['ui/column', 1320, 1280, 'O+0-40', [[0.4, 0.2], [1.1, 1.1], 1.2, 1.3], 0, [0, 1, 1, 0]],
  ['eggs/shell-foot', 1340, 1260, 'O', [1.05, 1, 1, 1], 0, 1],
  ['eggs/shell-top', 1340, 760, 'O → O+60-170 → O+130-120 → O+190+40', 1, [0, 30, 70, 120], [1, 1, 1, 0]],
  ['eggs/nest', 0, 2600, 'O', 1, 0, 1],
  ['effects/light-burst', 1320, 460, 'O+0-150', [0.4, 2, 2.8], [0, 30], [1, 1, 0]],
  ['effects/light-burst', 1320, 200, 'O+0-150', [0.6, 2], 0, [0.7, 0], 'light'],
  ['ui/petals', 1380, 1200, 'O+0-170', [0.3, 1.3, 1.6, 1.8], [0, 30], [0, 1, 1, 0]],
  ['ui/star-flash', 1420, 420, 'O-90-250', [0.3, 1.2, 0.4], [0, 30], [0, 1, 0]],
  ['ui/star-flash', 1640, 420, 'O+110-220', [0.3, 1, 0.4], [0, 30], [0, 1, 0]],
  ['ui/star-flash', 1860, 420, 'O+10-330', [0.3, 1.4, 0.4], [0, 30], [0, 1, 0]],
];

/** O middle of the card, under which it lies */
export const cardReady: readonly Line[] = [
  ['ui/rays-soft', 0, 1300, 'O', [0.3, 0.95, 1.1], [0, 70], [0, 1, 1, 1]],
  ['effects/light-burst', 0, 1300, 'O', [0.6, 1.5, 1.7, 1.9], [0, 40], [0, 1, 1, 1]],
  ['ui/glow-amber', 0, 1300, 'O', [0.86, 1.06, 1, 1.08, 1, 1.1], 0, [0, 1, 1, 1]],
];

/**
 * Just the second of the six opacities is above 0: a star flashes once and stays dark for the rest
 * of its round. Different starts keep the stars from flashing together.
 */
const twinkle = (start: number, place: string, size: number): Line => [
  'ui/star-flash',
  start,
  2400,
  place,
  [0.2, size, 0.2, 0.2, 0.2, 0.2],
  [0, 60],
  [0, 1, 0, 0, 0, 0],
  'repeats',
];

/** O middle of the card. Stars twinkle at the edges of the best ones. */
export const bestCard: readonly Line[] = [
  ...cardGlows('amber'),
  twinkle(0, 'O-100-150', 0.7),
  twinkle(900, 'O+104-60', 0.6),
  twinkle(1600, 'O-96+130', 0.7),
];
