/*
 * Registers, as soon as the module is loaded, the figure and the effect that ZhuzhenView asks for
 * by their numbers.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';

provideFigures({
  beasts: {
    /** Meditates. */
    1003: 'seated-woman',
  },
  effects: {
    /** Rises from the cauldron and fades. */
    'UI/225': movingPieces([
      ['places/elixir', 0, 5000, 'A+0+30 → A+0-30', [0.9, 1.05], 0, [0, 1, 0], 'repeats'],
      ['places/elixir', 2500, 5000, 'A+0+30 → A+0-30', [0.9, 1.05], 0, [0, 1, 0], 'repeats'],
    ]),
  },
});
