import type { SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';
import { IMMORTALS } from './immortals';

/** Portraits of pets are drawn larger than people are. */
const SCALE = 1.5;
const HEIGHT = 560 * SCALE;

/** Breathes before the gate, with his feet at the portrait's place. */
function standing(picture: string): SkeletonSpec {
  return {
    bones: [
      { name: 'body', at: [0, -HEIGHT / 2], scale: [SCALE, SCALE], picture: { sprite: `people/${picture}` } },
    ],
    animations: [
      {
        name: 'Idle',
        seconds: Infinity,
        motions: { body: { start: 0, seconds: 4, y: [0, -2, -5, -7, -8, -7, -5, -2, 0], after: 'repeats' } },
      },
    ],
  };
}

/** A half of the mist comes from its side of the gate, stays a while and leaves. */
function mist(side: 1 | -1): Line<string> {
  const way = [178, 118, 118, 118, 118, 150, 250].map((x) => `O${side * x > 0 ? '+' : ''}${side * x}+0`);
  return ['pieces/seek-mist', 0, 1700, way.join(' → '), [[-side, 1]], 0, [0.4, 1, 1, 1, 1, 0.8, 0]];
}

provideFigures({
  effects: {
    ...Object.fromEntries(IMMORTALS.map(({ picture, portrait }) => [`lihui/${portrait}`, standing(picture)])),
    /** Mist closes in the gate of the immortals, somebody comes, and it parts. */
    'UI/246': movingPieces([
      mist(-1),
      mist(1),
      ['places/cloud', 0, 1700, 'O-150+170 → O-90+160 → O-170+170', 0.9, 0, [0, 1, 1, 0]],
      ['places/cloud', 0, 1700, 'O+150+180 → O+90+170 → O+170+180', [[-0.9, 0.9]], 0, [0, 1, 1, 0]],
      ['ui/star-flash', 900, 700, 'O', [0.3, 1.8, 2.4], [0, 60], [0, 1, 0]],
    ]),
  },
});
