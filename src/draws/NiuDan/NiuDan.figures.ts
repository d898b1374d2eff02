import type { Pair } from '@/layer/layout/layout';
import type { Animation, Motion } from '@/layer/skeleton/SkeletonData';
import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

/** Their numbers, and where they lie, seen from the middle of the box; a draw takes out the first of a number. */
const BALLS: readonly (readonly [number: number, at: Pair, turn: number])[] = [
  [4, [84, -130], 8],
  [1, [-67, -110], -6],
  [5, [2, -105], 21],
  [2, [-123, -96], 3],
  [8, [119, -81], -9],
  [3, [54, -74], 18],
  [6, [-48, -53], 24],
  [7, [-110, -39], 19],
  [4, [10, -32], 4],
  [1, [97, -25], 12],
  [5, [-70, 7], -19],
  [2, [47, 15], 12],
  [8, [-13, 29], -7],
];
const DIAMETER = 66 / 72;
const SECONDS = 2.4;

const SHAKE: Motion = { rotation: [0, -2, 2, -2, 2, -1, 1, 0] };

const balls = BALLS.map(([number, at, rotation], index) => {
  const isFirst = BALLS.findIndex(([other]) => other === number) === index;
  const picture = { sprite: `pieces/capsule-ball${number}` };
  const name = isFirst ? `qiu${number}` : `more${number}`;
  return { name, at, rotation, picture, scale: [DIAMETER, DIAMETER] as const };
});

/** Each ball jumps in its own time and comes to rest where it was. */
function jump(index: number): Motion {
  const height = 30 + 11 * (index % 5);
  const side = index % 2 ? 18 : -18;
  const far = index % 3;
  return {
    x: [0, side, -side, side, 0],
    y: [0, -height, 0, 20 * far - height, 0, -height / 2, 0],
    rotation: [0, 360 * Math.sign(side)],
  };
}

const animations = (motions: Animation['motions']): Animation[] => [
  { name: 'Play', seconds: SECONDS, motions },
  { name: 'Rest', seconds: 1, motions: {} },
];

provideFigures({
  effects: {
    'UI/248': {
      bones: [{ name: 'back', at: [0, 0], picture: { sprite: 'pieces/capsule-back' } }, ...balls],
      animations: animations({
        back: SHAKE,
        ...Object.fromEntries(balls.map(({ name }, index) => [name, jump(index)])),
      }),
    },
    'UI/249': {
      bones: [{ name: 'front', at: [0, 0], picture: { sprite: 'pieces/capsule-front' } }],
      animations: animations({ front: SHAKE }),
    },
    'UI/250': {
      bones: [{ name: 'knob', at: [0, 0], picture: { sprite: 'pieces/capsule-knob' } }],
      animations: animations({ knob: { rotation: [0, 180, 180, 360, 360] } }),
    },
    /** Round the ball that has come out. */
    'UI/251': movingPieces([['ui/rays-soft', 0, 1200, 'O', [0.2, 0.8, 0.9], [0, 60], [0, 1, 1, 0]]]),
  },
});
