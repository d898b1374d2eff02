import type { Line } from './movingPieces';

/** Each for 60 ms of 900. */
const COIN_FACES = Array.from({ length: 45 }, (_, index) => 'abcb'[Math.floor(index / 3) % 4]);

const turning = (piece: Line[0], start: number, seconds: number, degrees: number, alpha = 1): Line => [
  piece,
  start,
  seconds * 1000,
  'S',
  1,
  [0, degrees],
  alpha,
  'repeats',
];

/** S middle of the emblem. What stands before it, and what behind. */
export const success = {
  behind: [
    ['ui/rays-soft', 0, 400, 'S', [0.3, 1.05, 1], 0, [0, 0.9]],
    turning('ui/rays-soft', 400, 50, -360, 0.9),
    ['ui/rays', 60, 420, 'S', [0.2, 1.1, 1], [-50, 0], [0, 1, 1]],
    turning('ui/rays', 480, 70, 360),
    ['ui/petals', 180, 900, 'S', [0.3, 1, 1.2, 1.3], [0, 24], [0, 1, 1, 0]],
  ],
  before: [['ui/star-flash', 180, 240, 'S', [0.6, 2, 2.4], [0, 20], [1, 0.9, 0]]],
} satisfies Record<string, readonly Line[]>;

const rings = (piece: 'ui/ring-back' | 'ui/ring-front'): Line[] =>
  [140, 420, 700].map((start) => [piece, start, 800, 'F+0-6 → F+0-250', [0.7, 1, 0.75], 0, [0, 1, 1, 0]]);

/** F foot of the figure */
export const levelUp = {
  behind: [
    ['ui/column', 0, 1500, 'F', [[0.3, 0.1], 1, 1, 1, [0.6, 1.15]], 0, [0, 1, 1, 1, 0]],
    ...rings('ui/ring-back'),
    ['ui/petals', 560, 800, 'F+0-150', [0.2, 0.8, 1], [0, -20], [0, 1, 1, 0]],
  ],
  before: rings('ui/ring-front'),
} satisfies Record<string, readonly Line[]>;

/** S its seat in the row. The next one follows 180 later; the row sinks 3 px for 80. */
export const starIsSet: readonly Line[] = [
  ['ui/star', 0, 240, 'S+0-30 → S', [1.6, 0.9, 0.45], [-60, 0], [0, 1, 1], 'stays'],
  ['ui/star-flash', 220, 340, 'S', [0.2, 0.75, 0.85], [0, 25], [1, 1, 0]],
];

/** C middle of the card */
export function cardGlows(colour: 'blue' | 'plum' | 'amber' | 'jade'): Line[] {
  return [
    [`ui/glow-${colour}`, 0, 320, 'C', [0.86, 1.04, 1], 0, [0, 1, 1]],
    [`ui/glow-${colour}`, 320, 1800, 'C', 1, 0, [1, 0.6, 1], 'repeats'],
  ];
}

/** C middle of the card. The ribbon wags every four seconds. */
export const ribbonIsNew: readonly Line[] = [
  ['ui/new', 240, 320, 'C+0-146', [0, 1.2, 0.94, 1], [-14, 5, 0], 1],
  ['ui/new', 560, 4000, 'C+0-146', 1, [0, -4, 3, ...Array(22).fill(0)], 1, 'repeats'],
];

const LOCK = ['ui/lock-bow', 'ui/lock-left', 'ui/lock-right'] as const;

/** L the anchor of all three parts */
export const lockBreaks: readonly Line[] = [
  ...LOCK.map((part): Line => [part, 0, 340, 'L', [1, 1.06, 1], [0, -7, 6, -7, 6, 0], 1]),
  ['ui/star-flash', 320, 300, 'L+0+26', [0.3, 1.1, 1.2], [0, 15], [1, 1, 0]],
  ['ui/lock-bow', 340, 640, 'L → L+10-52 → L+20-40 → L+30+40', 1, [0, 30, 75, 130], [1, 1, 1, 0]],
  ['ui/lock-left', 340, 640, 'L → L-34-10 → L-58+24 → L-76+100', 1, [0, -24, -60, -100], [1, 1, 1, 0]],
  ['ui/lock-right', 340, 640, 'L → L+34-14 → L+60+18 → L+80+96', 1, [0, 26, 64, 110], [1, 1, 1, 0]],
];

/** T the place; begins anew after 1400 */
export const tapHere: readonly Line[] = [
  ['ui/tap', 400, 620, 'T', [0.3, 0.9, 1.15], [0, 20], [0, 1, 0]],
  ['ui/hand', 0, 1000, 'T+16+22 → T → T → T+16+22', [1, 0.92, 0.94, 1], [0, -5, -5, 0], 1, 'stays'],
];

/** T the place, 8 px above it; turned, it points anywhere */
export const lookHere: readonly Line[] = [
  ['ui/arrow', 0, 900, 'T → T+0-20 → T+0-22 → T', [[1.06, 0.92], 1, 1, [1.06, 0.92]], 0, 1],
];

/** R top of the panel */
export const coinsRain: readonly Line[] = [
  ['ui/coins', 0, 900, 'R-90-160 → R-90+420', 1, 0, [0, 1, 1, 0]],
  ['ui/coins', 260, 900, 'R+80-160 → R+80+420', 1, 0, [0, 1, 1, 0]],
  ['ui/coins', 520, 900, 'R+0-160 → R+0+420', 1, 0, [0, 1, 1, 0]],
  ...coin(-170, 60),
  ...coin(-110, 420),
  ...coin(-40, 200),
  ...coin(30, 620),
  ...coin(70, 0),
  ...coin(130, 340),
  ...coin(180, 540),
];

/** It spins while it falls: one of its pictures after the other is seen. */
function coin(aside: number, start: number): Line[] {
  const way = `R${aside < 0 ? '' : '+'}${aside}`;
  const seen = (face: string) =>
    COIN_FACES.map((shown, index) => (shown === face ? Math.min(1, 2 - index / 22) : 0));
  return (['a', 'b', 'c'] as const).map((face) => [
    `ui/coin-${face}`,
    start,
    900,
    `${way}+0 → ${way}+420`,
    [1, 1.2],
    [0, 200],
    seen(face),
  ]);
}
