import type { Corner, UIDrawing } from '@/layer/pictures/UIDrawing';

/**
 * The sides of a piece, from the upper one with the clock: whether they lie free, and don't touch a piece that is
 * joined to it.
 */
export type FreeSides = readonly [top: boolean, right: boolean, bottom: boolean, left: boolean];

interface Size {
  readonly width: number;
  readonly height: number;
}

/** At the very edge of a piece; further inside, corners are rounded less. */
const RADIUS = 6;
const LINE = 2;

/** Lies so far inside the free sides, and reaches up to the neighbour at all others. */
export function outline({ width, height }: Size, free: FreeSides, inset: number): Corner[] {
  const [top, right, bottom, left] = free;
  const inside = (isFree: boolean) => (isFree ? inset : 0);
  return [
    { x: inside(left), y: inside(top) },
    { x: width - inside(right), y: inside(top) },
    { x: width - inside(right), y: height - inside(bottom) },
    { x: inside(left), y: height - inside(bottom) },
  ].map((corner, side) => ({ ...corner, radius: free[side] && free.at(side - 1) ? RADIUS - inset : 0 }));
}

/** Follows that outline along the free sides, from the middle of one to the middle of the next. */
export function drawBorder(
  drawing: UIDrawing,
  size: Size,
  free: FreeSides,
  inset: number,
  color: string,
): void {
  const corners = outline(size, free, inset);
  const middles = corners.map((corner, side) =>
    free[side] ? [middle(corner, corners.at(side - 3) ?? corner)] : [],
  );
  corners.forEach((corner, side) => {
    drawing.line([...(middles.at(side - 1) ?? []), corner, ...(middles[side] ?? [])], LINE, color);
  });
}

function middle(a: Corner, b: Corner): Corner {
  return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 };
}
