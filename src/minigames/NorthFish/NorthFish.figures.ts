import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';
import { CREATURES } from './creatures';

/** Pulses its way up at the edge of the sea, and sinks back. */
function jelly(x: number, y: number, scale: number, seconds: number): Line<string> {
  const way = `A+${x}+${y} → A+${x + 14}+${y - 60} → A+${x - 8}+${y - 110} → A+${x}+${y}`;
  return ['places/north-jelly', 0, seconds * 1000, way, scale, [-5, 5, -5], [0.9, 1, 0.8, 0.9], 'repeats'];
}

/** Rises from the ground until it is lost in the light. */
function bubble(x: number, scale: number, start: number, seconds: number): Line<string> {
  const way = `A+${x}+1160 → A+${x + 18}+900 → A+${x - 10}+640 → A+${x + 8}+380`;
  return ['pieces/bubble', start, seconds * 1000, way, scale, 0, [0, 0.6, 0.5, 0], 'repeats'];
}

provideFigures({
  swimmers: Object.fromEntries(CREATURES.map(({ figure, beast }) => [figure, beast])),
  effects: {
    /** What lives in the northern sea. */
    'UI/247': movingPieces([
      jelly(46, 560, 1, 17),
      jelly(672, 700, 0.8, 21),
      jelly(640, 470, 0.6, 26),
      bubble(76, 0.14, 0, 13),
      bubble(246, 0.1, 4000, 16),
      bubble(470, 0.12, 7000, 14),
      bubble(650, 0.16, 2000, 15),
    ]),
  },
});
