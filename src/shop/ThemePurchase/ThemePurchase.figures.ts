import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/** Shines up and fades, at its own pace. */
const spark = (place: string, seconds: number): Line => [
  'ui/star-flash',
  0,
  seconds * 1000,
  place,
  [0.2, 0.6, 0.2, 0.2],
  [0, 40],
  [0, 0.9, 0, 0],
  'repeats',
];

provideFigures({
  effects: {
    /** Round the picture of a theme. */
    'UI/221': movingPieces([
      spark('O-170-90', 3.1),
      spark('O+180-70', 4.3),
      spark('O-140+80', 3.7),
      spark('O+150+100', 5.1),
    ]),
  },
});
