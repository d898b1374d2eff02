import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';
import { TOAD } from './toad';

provideFigures({
  beasts: { [TOAD]: 'hama' },
  effects: {
    /** Behind a chest that can be opened. */
    'UI/205': movingPieces([['ui/rays', 0, 60_000, 'O', 0.32, [0, 360], 0.9, 'repeats']]),
  },
});
