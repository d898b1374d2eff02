import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

provideFigures({
  beasts: {
    /** The sage who refines spirits. */
    1004: 'seated-man',
  },
  effects: {
    /** Behind the materials of refining. */
    'UI/228': movingPieces([['disc-plain', 0, 2400, 'O', [1, 1.4], 0, [0.7, 0]]]),
  },
});
