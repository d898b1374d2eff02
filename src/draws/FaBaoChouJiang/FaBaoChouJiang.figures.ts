import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

provideFigures({
  effects: {
    /** Behind each artefact on show. */
    'UI/228': movingPieces([['ui/rays-soft', 0, 16_000, 'O', 0.32, [0, 360], 0.7, 'repeats']]),
    /** Behind the wished one. */
    'UI/229': movingPieces([['ui/rays-soft', 0, 24_000, 'O', 0.9, [0, 360], 0.8, 'repeats']]),
  },
});
