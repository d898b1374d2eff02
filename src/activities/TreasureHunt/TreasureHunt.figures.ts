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

provideFigures({
  effects: {
    /** The way up: it waits, and it opens. */
    'UI/237': movingPieces([['ui/rays-soft', 0, 16_000, 'O', 0.7, [0, 360], 0.9, 'repeats']]),
    /** In the hollow tree. */
    'UI/238': movingPieces([
      ['ui/star-flash', 0, 3100, 'O-180-60', [0.2, 0.5, 0.2, 0.2], [0, 40], [0, 0.9, 0, 0], 'repeats'],
      ['ui/star-flash', 0, 4300, 'O+190+80', [0.2, 0.5, 0.2, 0.2], [0, 40], [0, 0.9, 0, 0], 'repeats'],
    ]),
    /** An egg breaks. */
    'UI/239': movingPieces([spark('O-40-20', 0), spark('O+44-30', 80), spark('O+6-64', 160)]),
    'UI/240': movingPieces([['ui/rays-soft', 0, 450, 'O', [0.1, 0.32], [0, 40], [0.9, 0]]]),
  },
});
