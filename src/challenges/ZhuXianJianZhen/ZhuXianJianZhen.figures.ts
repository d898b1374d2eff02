import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

provideFigures({
  effects: {
    /** Runs up a sword that waits to be pulled out. */
    'UI/210': movingPieces([
      ['ui/star-flash', 0, 1400, 'O+0-20 → O+0-96', [0.1, 0.28, 0.1], [0, 60], [0, 0.9, 0], 'repeats'],
    ]),
    /** The sword is out, and something comes to light. */
    'UI/211': movingPieces([
      ['ui/rays-soft', 0, 560, 'O+0-30', [0.1, 0.45, 0.6], [0, 40], [0, 1, 0]],
      ['ui/star-flash', 160, 400, 'O+0-40', [0.3, 1, 0.5], [0, 50], [0, 1, 0]],
    ]),
  },
});
