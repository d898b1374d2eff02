/*
 * Registers the effects of the fishing game, composed of moving pieces: rings on the water, and
 * bursts that differ by colour alone.
 */
import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';
import { angler } from './angler';

/** Rings where a fish has come up. */
function ring(x: number, y: number, start: number, seconds: number): Line<string> {
  // `start` is in milliseconds already, unlike `seconds`.
  return ['pieces/ripple', start, seconds * 1000, `A+${x}+${y}`, [0.2, 1.1], 0, [0, 0.8, 0], 'repeats'];
}

/**
 * The second line takes over at 300 ms with the size 0.7 and opacity 0.9 that the first ends on,
 * so the rays turn on without a jump.
 */
const caught = (colour: string) =>
  movingPieces([
    ['ui/rays-soft', 0, 300, 'S', [0.2, 0.7], 0, [0, 0.9]],
    ['ui/rays-soft', 300, 40_000, 'S', 0.7, [0, 360], 0.9, 'repeats'],
    [`places/burst-${colour}`, 150, 900, 'S', [0.2, 1, 1.15], 0, [0, 1, 0], 'repeats'],
  ]);

provideFigures({
  effects: {
    'Monster/diaoyu1': angler,
    /** What lives in the water. */
    'UI/226': movingPieces([ring(600, 870, 0, 4), ring(330, 900, 1500, 5), ring(70, 850, 2600, 4.5)]),
    // A catch, by its quality.
    'UI/233': caught('gold'),
    'UI/234': caught('coral'),
    'UI/235': caught('plum'),
    'UI/236': caught('jade'),
  },
});
