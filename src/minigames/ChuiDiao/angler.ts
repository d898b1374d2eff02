/*
 * Describes the angler's skeleton and its three animations as plain data. Places are given on the
 * screen, even for bones that have a parent, and motions are offsets from that resting pose. The
 * boat carries the rod, the rod its tip, and the tip the line, the float and the catch, so a turn
 * of the rod would swing them all unless it is undone. One helper builds both casting animations
 * so that these parts stay together.
 */
import type { Bone, Motions, SkeletonSpec } from '@/layer/skeleton/SkeletonData';

/** Places on the fishing screen. */
const HAND = [288, 584] as const;
const TIP = [136, 376] as const;
const FLOAT = [97, 662] as const;
const BOAT = { at: [436, 724], pivot: [260, 232] } as const;

/**
 * From the tip to the float at rest: 39 to the left and 286 down.
 */
const LINE = [FLOAT[0] - TIP[0], FLOAT[1] - TIP[1]] as const;
/**
 * In degrees from straight down, about 7.8 here. It turns the line's picture, held at its upper
 * end, towards the float.
 */
const LINE_ANGLE = (Math.atan2(-LINE[0], LINE[1]) * 180) / Math.PI;

/**
 * A parent must be named as it is here, and the motions use the same names. The ripple has no
 * parent, so it stays in place while the boat rocks.
 */
const bones: readonly Bone[] = [
  { name: 'boat', at: BOAT.at, picture: { sprite: 'pieces/fishing-boat', pivot: BOAT.pivot } },
  {
    name: 'rod',
    parent: 'boat',
    at: HAND,
    picture: { sprite: 'pieces/fishing-rod', pivot: [HAND[0] - 116, HAND[1] - 362] },
  },
  { name: 'tip', parent: 'rod', at: TIP },
  {
    name: 'line',
    parent: 'tip',
    at: TIP,
    rotation: LINE_ANGLE,
    picture: { sprite: 'pieces/fishing-line', pivot: [2, 0] },
  },
  {
    name: 'man',
    parent: 'boat',
    at: [376, 690],
    scale: [5 / 7, 5 / 7],
    picture: { sprite: 'pieces/angler', pivot: [210, 543] },
  },
  {
    name: 'front',
    parent: 'boat',
    at: BOAT.at,
    picture: { sprite: 'pieces/fishing-boat-front', pivot: BOAT.pivot },
  },
  { name: 'ripple', at: [100, 722], picture: { sprite: 'pieces/ripple' } },
  {
    name: 'float',
    parent: 'tip',
    at: FLOAT,
    scale: [0.57, 0.57],
    picture: { sprite: 'fishes/float', pivot: [24, 8] },
  },
  /** Holds what is caught, larger than a hand would. */
  { name: 'daoju', parent: 'tip', at: [FLOAT[0], FLOAT[1] + 92], scale: [2.6, 2.6] },
];

const STEPS = 16;
/**
 * Samples one full sine cycle. The extra sample ends where the first began, so a repeated motion
 * has no jump.
 */
const wave = (height: number, late = 0) =>
  Array.from({ length: STEPS + 1 }, (_, step) => height * Math.sin(2 * Math.PI * (step / STEPS - late)));

const swell = { seconds: 5, after: 'repeats' } as const;
/**
 * Part of all three animations, so the boat rocks during a cast too.
 */
const afloat: Motions = { boat: { ...swell, rotation: wave(0.7), y: wave(2.5) } };

/** The line hangs down from the tip whatever the rod does, swings, and is as long as its share says. */
function fishing(rod: readonly number[], swing: readonly number[], share: readonly number[]): Motions {
  // The end of the line moves towards the tip by the share taken in. At 0.45 the float shifts by
  // 21.45 across and 157.3 up; at 1 it stays at rest. The tip turns by the swing less the rod's
  // angle: with the rod at 30 and a swing of -16 it gets -46, which leaves -16 in all. The three
  // lists must be equally long, as they are matched pose by pose.
  const reeled = (way: number) => share.map((part) => (part - 1) * way);
  const hanging = { x: reeled(LINE[0]), y: reeled(LINE[1]) };
  return {
    ...afloat,
    rod: { rotation: rod },
    tip: { rotation: rod.map((angle, pose) => (swing[pose] ?? 0) - angle) },
    line: { scaleY: share },
    float: hanging,
    daoju: hanging,
    ripple: { alpha: share.map((part, pose) => (part < 1 || swing[pose] ? -1 : 0)) },
  };
}

/** An old man in his boat, with a float in the water. */
export const angler: SkeletonSpec = {
  bones,
  animations: [
    {
      name: 'Idle',
      seconds: Infinity,
      motions: {
        ...afloat,
        float: { seconds: 2.5, after: 'repeats', y: wave(3) },
        ripple: { seconds: 2.5, after: 'repeats', scaleX: [0.7, 1.15], scaleY: [0.7, 1.15], alpha: [0, -1] },
      },
    },
    {
      name: 'Attack',
      seconds: 1,
      motions: fishing(
        [0, 14, 30, 34, 12, -8, -4, 0, 0],
        [0, -6, -16, 18, 30, 12, 4, 0, 0],
        [1, 0.7, 0.45, 0.45, 0.8, 1, 1, 1, 1],
      ),
    },
    {
      name: 'Attack1',
      seconds: 1.8,
      motions: fishing(
        [0, 16, 26, 21, 20, 20, 20, 20, 20, 14, 0],
        [0, -10, 12, -9, 7, -5, 4, -3, 2, 0, 0],
        [1, 0.6, 0.42, 0.4, 0.4, 0.4, 0.4, 0.4, 0.4, 0.7, 1],
      ),
    },
  ],
};
