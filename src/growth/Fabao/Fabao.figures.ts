import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { provideFigures } from '@/ui/figures/figureTables';
import { ARTEFACTS, portraitOf } from './artefacts';

/** Up and down without a jerk. */
const FLOAT = Array.from({ length: 17 }, (_, pose) => -6 * Math.sin((pose * Math.PI) / 8));

/** An artefact floats before its aura, which turns so slowly that one only feels it. */
function floating(picture: string): SkeletonSpec {
  return {
    bones: [
      { name: 'aura', at: [0, 0], picture: { sprite: `artefacts/${picture}-aura` } },
      { name: 'thing', at: [0, 0], picture: { sprite: `artefacts/${picture}` } },
    ],
    animations: [
      {
        name: 'Idle',
        seconds: Infinity,
        motions: {
          aura: { start: 0, seconds: 60, rotation: [0, 360], after: 'repeats' },
          thing: { start: 0, seconds: 5, y: FLOAT, after: 'repeats' },
        },
      },
    ],
  };
}

provideFigures({
  effects: Object.fromEntries(
    ARTEFACTS.map(({ picture }, index) => [`lihui/${portraitOf(index)}`, floating(picture)]),
  ),
});
