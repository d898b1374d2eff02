/*
 * Plays a small effect to single moments and compares the rounded places and facing of its visible
 * pieces.
 */
import { expect, test } from 'vitest';
import { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { SkeletonPose } from '@/layer/skeleton/SkeletonPose';
import { Track } from '@/layer/skeleton/Track';
import { type Line, movingPieces } from './movingPieces';

const places = {
  A: [100, 600],
  V: [
    [400, 500],
    [500, 700],
  ],
} as const;
/**
 * The shot takes 200 ms, so at 100 it is halfway from 100, 600 to 400, 500: at 250, 550. The burst
 * comes once per victim, the second 60 ms later, so both show at 290 and are over by 360.
 * Mirrored, only the offset of 10 changes sides: 390 instead of 410.
 */
const lines: Line[] = [
  ['effects/fire-shot', 0, 200, 'A → V', 1, 'fly', 1],
  ['effects/fire-burst*', 200, 100, 'V+10-20', [0.5, 1], 0, [1, 0]],
];

/** Where the pieces are that can be seen. */
function seenAt(ms: number, isMirrored: boolean): number[][] {
  const data = new SkeletonData(movingPieces(lines, { places, isMirrored }));
  const track = new Track('Idle', data.findAnimation(1), false);
  track.position = ms / 1000;
  const pose = new SkeletonPose(data);
  pose.take([track]);
  const pieces = pose.bones.slice(1).filter(({ opacity }) => opacity > 0);
  return pieces.map(({ matrix: { a, tx, ty } }) => [Math.round(tx), Math.round(ty), Math.sign(a)]);
}

test.each([
  ['flies', 100, false, [[250, 550, 1]]],
  [
    'comes to one victim after the other',
    290,
    false,
    [
      [410, 480, 1],
      [510, 680, 1],
    ],
  ],
  [
    'reaches the same places when it is mirrored',
    290,
    true,
    [
      [390, 480, -1],
      [490, 680, -1],
    ],
  ],
  ['ends', 400, false, []],
])('an effect %s', (_, ms, isMirrored, seen) => {
  expect(seenAt(ms, isMirrored)).toEqual(seen);
});
