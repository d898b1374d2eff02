import type { Pair } from '@/layer/layout';
import type { UIDrawing } from '@/layer/pictures/UIDrawing';

const HALF = 6;
const RIM = 3;
const [EDGE, PLAIN, GOLD] = ['#1b3a31', '#46957b', '#f6d98a'] as const;

/** The way of a fighter to where his match ends. */
export interface Way {
  readonly corners: readonly Pair[];
  readonly isWon: boolean;
}

/** Draws who beats whom: the ways of winners are gold, and lie over the others. */
export function drawWays(drawing: UIDrawing, ways: readonly Way[]): void {
  drawing.clear();
  for (const way of ways.toSorted((a, b) => Number(a.isWon) - Number(b.isWon))) drawWay(drawing, way);
}

function drawWay(drawing: UIDrawing, { corners, isWon }: Way): void {
  const paints = [
    [HALF, EDGE],
    [HALF - RIM, isWon ? GOLD : PLAIN],
  ] as const;
  for (const [reach, color] of paints) {
    corners.slice(1).forEach(([x, y], index) => {
      const [fromX, fromY] = corners[index] as Pair;
      const box = { x: Math.min(x, fromX) - reach, y: Math.min(y, fromY) - reach };
      const size = { width: Math.abs(x - fromX) + 2 * reach, height: Math.abs(y - fromY) + 2 * reach };
      drawing.rectangle({ ...box, ...size }, color);
    });
  }
}
