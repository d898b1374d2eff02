import { MathUtils } from '@/core/utils/MathUtils';
import type { Area, Point } from '@/mainline/Modelwar/maps/TileMap';

/** Any place in an area, each as likely as the others. */
export function placeIn({ x, y, width, height, corners }: Area): Point {
  const place = { x: MathUtils.random(x + width, x), y: MathUtils.random(y + height, y) };
  return !corners || isInside(place, corners) ? place : placeIn({ x, y, width, height, corners });
}

/** A ray from the point to the right crosses the edges of what it lies in an odd number of times. */
function isInside({ x, y }: Point, corners: readonly Point[]): boolean {
  const crossed = corners.filter((from, index) => {
    const to = corners[index + 1] ?? corners[0] ?? from;
    return from.y > y !== to.y > y && x < from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x);
  });
  return crossed.length % 2 === 1;
}
