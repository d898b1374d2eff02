/*
 * Provides one effect when the module is imported: a star flash and three petals that start one
 * after another, the first two drifting and turning to opposite sides.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

provideFigures({
  effects: {
    /** Light rises from a seat, and petals with it. */
    'UI/3201': movingPieces([
      ['ui/star-flash', 0, 900, 'O+0+40 → O+0-40', [0.4, 1.3, 1.6], [0, 40], [0, 1, 0]],
      ['battle/petal', 100, 1000, 'O-30+50 → O-50-90', [0.6, 1], [0, 120], [0, 1, 0]],
      ['battle/petal', 200, 1000, 'O+30+50 → O+50-100', [0.6, 1], [0, -120], [0, 1, 0]],
      ['battle/petal', 300, 1000, 'O+0+50 → O+10-120', [0.5, 0.9], [0, 90], [0, 1, 0]],
    ]),
  },
});
