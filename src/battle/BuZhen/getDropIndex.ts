import type { PointData } from 'pixi.js';

interface DropRow {
  readonly above: number;
  readonly until: number;
  /** From here on a seat in front is meant. */
  readonly front: number;
}

const ROWS: readonly DropRow[] = [
  { above: 6, until: 133, front: 147 },
  { above: 167, until: 295, front: 197 },
  { above: 296, until: 469, front: 147 },
];
const WIDTH = 400;

/** The seat of the player's under a point of their list; 0 for none. */
export function getDropIndex({ x, y }: PointData): number {
  const row = ROWS.findIndex(({ above, until }) => y > above && y <= until);
  const found = ROWS[row];
  if (!found || x > WIDTH) return 0;
  return row + (x < found.front ? 4 : 1);
}
