import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/** Falls from the bough, and drifts with the wind. */
function petal(x: number, y: number, start: number, seconds: number): Line<string> {
  const way = `A+${x}+${y} → A+${x - 50}+${y + 110} → A+${x - 60}+${y + 210} → A+${x - 150}+${y + 330}`;
  return ['ui/petal', start, seconds * 1000, way, 0.8, [0, 160, 120, 300], [0, 1, 1, 0], 'repeats'];
}

provideFigures({
  effects: {
    /** Before the moon of the first recharge. */
    'UI/213': movingPieces([
      petal(420, 110, 0, 9),
      petal(500, 130, 2600, 11),
      petal(560, 150, 5200, 8),
      petal(610, 120, 1200, 12),
      petal(460, 90, 6800, 10),
    ]),
  },
});
