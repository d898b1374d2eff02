import { provideFigures } from '@/ui/figures/figureTables';
import { type Line, movingPieces } from '@/ui/figures/movingPieces';

/** A light wanders a little and fades, at its own pace. */
function firefly(x: number, y: number, scale: number, seconds: number): Line<string> {
  const way = `A+${x}+${y} → A+${x + 24}+${y - 18} → A+${x + 6}+${y - 30} → A+${x}+${y}`;
  return ['places/firefly', 0, seconds * 1000, way, scale, 0, [1, 0.3, 0.9, 0.4, 1], 'repeats'];
}

/** Rises and comes down again. */
function lantern(x: number, y: number, scale: number, seconds: number): Line<string> {
  const way = `A+${x}+${y} → A+${x + 6}+${y - 48} → A+${x}+${y}`;
  return ['places/lamp', 0, seconds * 1000, way, scale, [0, 4, 0], 1, 'repeats'];
}

/** Sparks about the middle of a great event's picture. */
const sparks = (sizes: readonly number[]) =>
  movingPieces(sizes.map((size, index) => firefly(-96 + 44 * index, (index % 3) * 28 - 40, size, 3 + index)));

provideFigures({
  effects: {
    'UI/215': sparks([0.5, 0.7, 0.5, 0.6, 0.4]),
    'UI/216': sparks([0.8, 1, 0.7, 1, 0.9]),
    /** Over the islands of the city. */
    'UI/171': movingPieces([
      firefly(250, 592, 0.9, 14),
      firefly(418, 588, 1, 11),
      firefly(502, 600, 0.7, 13),
      firefly(140, 838, 0.7, 12),
      firefly(316, 856, 0.9, 15),
      firefly(614, 896, 1, 12),
      firefly(78, 536, 0.8, 16),
      firefly(440, 820, 0.7, 10),
    ]),
    /** Between them. */
    'UI/172': movingPieces([lantern(232, 374, 0.5, 32), lantern(610, 706, 0.4, 26)]),
  },
});
