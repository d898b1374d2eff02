import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

provideFigures({
  effects: {
    /** Round the chosen buff, whose card is larger than those for which the frame was drawn. */
    'UI/201': movingPieces([['ui/glow-amber', 0, 1800, 'O', [[0.98, 1.28]], 0, [1, 0.6, 1], 'repeats']]),
  },
});
