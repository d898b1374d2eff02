/*
 * Registers the pictures of the pet kinds and three effects when the module is loaded; it exports
 * nothing, so it has to be imported for that side effect.
 */
import { levelUp } from '@/ui/figures/celebrations';
import { provideFigures } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';
import { KINDS } from './kinds';

provideFigures({
  beasts: Object.fromEntries(KINDS.map(({ id, beast }) => [id, beast])),
  effects: {
    /** A new level. */
    'UI/141': movingPieces([
      ...levelUp.before,
      ['ui/petals', 200, 900, 'F+0-180', [0.3, 1, 1.2], [0, -20], [0, 1, 1, 0]],
    ]),
    /** A pet has evolved. */
    'UI/207': movingPieces([
      ['ui/rays-soft', 0, 1400, 'S', [0.4, 1.8, 2.2], [0, 40], [0, 1, 0.9, 0]],
      ['ui/petals', 150, 1300, 'S', [0.4, 1.6, 2], [0, 30], [0, 1, 1, 0]],
      ['ui/star-flash', 0, 500, 'S', [0.8, 4, 5], [0, 20], [1, 1, 0]],
    ]),
    /** A tap brings it nearer. */
    'UI/220': movingPieces([['ui/star-flash', 0, 400, 'S', [0.6, 2.4, 3], [0, 30], [0.9, 0.7, 0]]]),
  },
});
