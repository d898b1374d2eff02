import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/** A rocket bursts, opens and fades; then it is dark for a while. */
function firework(colour: string, x: number, y: number, scale: number, start: number): Line<string> {
  const way = `A+${x}+${y} → A+${x}+${y + 6}`;
  return [
    `places/burst-${colour}`,
    start,
    5200,
    way,
    [0.2, 0.9, 1, 1, 1].map((part) => part * scale),
    0,
    [0, 1, 0.7, 0, 0],
    'repeats',
  ];
}

/** Rises into the night and is lost among the stars. */
function lantern(colour: string, x: number, scale: number, start: number): Line<string> {
  const way = `A+${x}+300 → A+${x + 16}+210 → A+${x - 8}+120`;
  return [`places/lantern-${colour}`, start, 24_000, way, scale, [-4, 4, -4, 4, -4], [0, 1, 1, 0], 'repeats'];
}

/** Drifts by the bank. */
function lotus(colour: string, x: number, y: number, seconds: number): Line<string> {
  const way = `A+${x}+${y} → A+${x + 18}+${y + 5} → A+${x}+${y}`;
  return [`places/lotus-${colour}`, 0, seconds * 1000, way, 0.7, [-2, 2, -2], 1, 'repeats'];
}

provideFigures({
  effects: {
    /** Over the river of the festival. */
    'UI/festival': movingPieces([
      firework('gold', 120, 130, 0.9, 0),
      firework('coral', 600, 100, 1, 1300),
      firework('jade', 360, 70, 0.7, 2600),
      firework('plum', 660, 190, 0.6, 3700),
      lantern('red', 80, 0.5, 0),
      lantern('cream', 470, 0.4, 9_000),
      lantern('red', 640, 0.45, 16_000),
      lotus('pink', 40, 590, 11),
      lotus('gold', 662, 560, 14),
    ]),
  },
});
