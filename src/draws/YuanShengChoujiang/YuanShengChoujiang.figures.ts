/*
 * Provides the effect UI/227, in which six pictures float round a centre in an endless idle
 * animation.
 */
import type { Pair } from '@/layer/layout/layout';
import { provideFigures } from '@/ui/figures/figureTables';

/** The spirits that rise round the wished one, and where, seen from it. */
const SPIRITS: Readonly<Record<string, Pair>> = {
  crane: [-192, 92],
  hare: [192, 92],
  lotus: [-214, -40],
  tortoise: [214, -40],
  flame: [-154, -166],
  koi: [154, -166],
};

/** Up and down without a jerk. */
const FLOAT = Array.from({ length: 17 }, (_, pose) => -6 * Math.sin((pose * Math.PI) / 8));

const entries = Object.entries(SPIRITS);

// The 17 poses cover one full sine wave, beginning and ending at 0, so the repeat has no jump.
// Periods run from 4 seconds for the first spirit to about 5.67 for the sixth, which keeps them
// from moving in step.
provideFigures({
  effects: {
    'UI/227': {
      bones: entries.map(([name, at]) => ({
        name,
        at,
        scale: [0.6, 0.6],
        picture: { sprite: `spirits/${name}` },
      })),
      animations: [
        {
          name: 'Idle',
          seconds: Infinity,
          motions: Object.fromEntries(
            entries.map(([name], index) => [
              name,
              { start: 0, seconds: 4 + index / 3, y: FLOAT, after: 'repeats' },
            ]),
          ),
        },
      ],
    },
  },
});
