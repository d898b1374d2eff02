/*
 * Builds one skeleton for each spirit and registers them under the names of their models. A body
 * bone carries the picture and an eyes bone lies over it, and a single endless Idle animation
 * moves both.
 */
import imps from '@art/imps/imps.json';
import type { Pair } from '@/layer/layout/layout';
import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { provideFigures } from '@/ui/figures/figureTables';
import { SPIRITS } from './spirits';

/**
 * One full sine wave: pose 4 gives 1.015, pose 12 gives 0.985, and poses 0 and 16 both give 1, so
 * the repeat has no jump.
 */
const BREATH = Array.from({ length: 17 }, (_, pose) => 1 + 0.015 * Math.sin((pose * Math.PI) / 8));
const BREATH_SECONDS = 2.4;
/** Eyes are shut for a moment every few seconds, each spirit's in its own time. */
const BLINK = [...Array(60).fill(0), 1, 1, 1, ...Array(20).fill(0)];
/**
 * Each index adds 0.3 seconds, so the cycles last 4, 4.3, 4.6 and so on and drift apart.
 */
const BLINK_SECONDS = 4;

/** It stands, breathes and blinks. */
function standing(picture: keyof typeof imps, index: number): SkeletonSpec {
  // Subtracting the corner of the eyes from the foot gives both pictures the same origin, so the
  // shut eyes land on the face.
  const { foot, eyesShut } = imps[picture];
  return {
    bones: [
      { name: 'body', at: [0, 0], picture: { sprite: `imps/${picture}`, pivot: foot as unknown as Pair } },
      {
        name: 'eyes',
        parent: 'body',
        at: [0, 0],
        alpha: 0,
        picture: {
          sprite: `imps/${picture}-eyes-shut`,
          pivot: [(foot[0] ?? 0) - (eyesShut[0] ?? 0), (foot[1] ?? 0) - (eyesShut[1] ?? 0)],
        },
      },
    ],
    animations: [
      {
        name: 'Idle',
        seconds: Infinity,
        motions: {
          body: { start: 0, seconds: BREATH_SECONDS, scaleY: BREATH, after: 'repeats' },
          eyes: { start: 0, seconds: BLINK_SECONDS + 0.3 * index, alpha: BLINK, after: 'repeats' },
        },
      },
    ],
  };
}

provideFigures({
  effects: Object.fromEntries(
    SPIRITS.map(({ model, picture }, index) => [`Monster/${model}`, standing(picture, index)]),
  ),
});
