/*
 * Registers the elder's figure with an endless idle animation.
 */
import { provideFigures } from '@/ui/figures/figureTables';

/** He breathes. */
const BREATH = Array.from({ length: 9 }, (_, pose) => -3 * Math.sin((pose * Math.PI) / 4));

// The nine poses cover a full sine wave: pose 2 is -3, pose 6 is 3, and pose 8 meets pose 0, so
// the repeat does not jump.
provideFigures({
  effects: {
    'lihui/106501': {
      bones: [{ name: 'elder', at: [0, 0], picture: { sprite: 'people/elder' } }],
      animations: [
        {
          name: 'Idle',
          seconds: Infinity,
          motions: { elder: { start: 0, seconds: 5, y: BREATH, after: 'repeats' } },
        },
      ],
    },
  },
});
