import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

const spark = (place: string, start: number): Line => [
  'ui/star-flash',
  start,
  400,
  place,
  [0.2, 0.6, 0.2],
  [0, 60],
  [0, 1, 0],
];

/** The foot of an egg of the board, which is half as large as its picture. */
const FOOT = 'O+0+50';
const SIZE = 0.49;

/** The way up. The same pieces open it, and shine while it waits. */
const opens = movingPieces([
  ['ui/rays-soft', 0, 500, 'O', [0.7, 1.1, 2.4], [0, 90], [0.9, 1, 0]],
  ['ui/star-flash', 0, 500, 'O', [0.4, 1.6, 2.2], [0, 60], [0, 1, 0]],
]);
const waits = movingPieces([
  ['ui/rays-soft', 0, 16_000, 'O', 1.1, [0, 360], 0.9, 'repeats'],
  ['ui/star-flash', 0, 2600, 'O', [0.4, 0.9, 0.4], [0, 60], [0, 0.8, 0], 'repeats'],
]);

provideFigures({
  effects: {
    'UI/237': { ...opens, animations: [...opens.animations, ...waits.animations] },
    /** In the hollow tree. */
    'UI/238': movingPieces([
      ['ui/star-flash', 0, 3100, 'O-180-60', [0.2, 0.5, 0.2, 0.2], [0, 40], [0, 0.9, 0, 0], 'repeats'],
      ['ui/star-flash', 0, 4300, 'O+190+80', [0.2, 0.5, 0.2, 0.2], [0, 40], [0, 0.9, 0, 0], 'repeats'],
    ]),
    /** An egg breaks. */
    'UI/239': movingPieces([spark('O-40-20', 200), spark('O+44-30', 230), spark('O+6-64', 250)]),
    'UI/240': movingPieces([
      ['eggs/spirit', 0, 240, FOOT, SIZE, [0, -6, 6, -4], 1],
      ['eggs/crack', 0, 240, FOOT, SIZE, [0, -6, 6, -4], [0.4, 1, 1]],
      ['eggs/shell-top', 240, 360, `${FOOT} → O+16+0 → O+40+60`, SIZE, [0, 40], [1, 1, 0]],
      ['ui/rays-soft', 200, 450, 'O', [0.1, 0.32], [0, 40], [0.9, 0]],
    ]),
  },
});
