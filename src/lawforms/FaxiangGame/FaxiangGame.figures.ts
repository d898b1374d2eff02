import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/** Rises from the field of light and fades. */
const gleam = (x: number, start: number): Line<string> => [
  'effects/light-rise',
  start,
  1800,
  `O+${x}+20 → O+${x}-60`.replaceAll('+-', '-'),
  [0.25, 0.5, 0.5],
  0,
  [0, 0.9, 0],
  'repeats',
];

provideFigures({
  beasts: { 2040801: 'taotie', 2040802: 'pixiu' },
  effects: {
    /** A blow. */
    'UI/244': movingPieces([['effects/light-burst', 0, 400, 'O', [0.3, 0.9, 1], 0, [1, 1, 0]]]),
    /** Lies below the catcher while what it catches counts more. */
    'UI/245': movingPieces([
      ['effects/light-field', 0, 1600, 'O', [0.95, 1.1, 0.95], 0, [0.85, 1, 0.85], 'repeats'],
      gleam(-130, 0),
      gleam(120, 600),
      gleam(-20, 1200),
    ]),
  },
});
