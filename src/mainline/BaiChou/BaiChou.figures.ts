/*
 * Registers one set of seven rising sparks under two effect names.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/** Sparks that rise around a beast, one after the other. */
const sparks = Array.from({ length: 7 }, (_, index): Line<string> => {
  const from = 60 * index - 180;
  // A negative start would give "+-", which becomes "-": index 0 yields A-180-20 → A-160-160 →
  // A-180-320.
  const way = `A+${from}-20 → A+${from + 20}-160 → A+${from}-320`.replace('+-', '-').replaceAll('+-', '-');
  return ['places/firefly', 700 * index, 4900, way, 1, 0, [0, 1, 0.5, 0], 'repeats'];
});

provideFigures({
  effects: {
    'UI/104050': movingPieces(sparks),
    'UI/204060': movingPieces(sparks),
  },
});
