/*
 * Compares two upright rectangles given by their upper left corner and size: whether they meet,
 * and on which side one lies of the other.
 */
import type { Point } from '@/mainline/Modelwar/maps/TileMap';

export interface Box extends Point {
  readonly width: number;
  readonly height: number;
}

export function overlap(a: Box, b: Box): boolean {
  // Strict comparisons: boxes that merely touch at an edge don't overlap.
  return a.x < b.x + b.width && a.x + a.width > b.x && a.y < b.y + b.height && a.y + a.height > b.y;
}

/** Where `a` pushes `b`: along the way on which they overlap less. */
export function mainDirection(a: Box, b: Box): Point {
  // With squares of 100 at (0, 0) and (80, 10), across is 20 and down is 90, so the answer is
  // right, { x: 1, y: 0 }. A tie goes to the vertical way.
  const across = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const down = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  const isRight = b.x + b.width / 2 > a.x + a.width / 2;
  const isBelow = b.y + b.height / 2 > a.y + a.height / 2;
  return across < down ? { x: isRight ? 1 : -1, y: 0 } : { x: 0, y: isBelow ? 1 : -1 };
}
