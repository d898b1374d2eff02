/*
 * Describes the pictures of a map as data for the art tools: one small sprite for the ground far
 * behind, and a grid of squares that together make the map. Each square carries the ground and the
 * things that reach into it.
 */
import { type Cutting, type SpriteDrawing, sprite } from '@art/drawings';
import type { ChapterMap } from './chapterMaps';
import { PROPS } from './props';
import type { Placed } from './scatter';
import { SQUARE, squareOf } from './squares';

/** What lies behind a map is shown ten times as large. */
const FAR_SIZE = 64;

export function drawFar(ground: ChapterMap['ground']): SpriteDrawing {
  return { sprite: `map/${ground}`, size: FAR_SIZE };
}

/** A map with its things, cut into squares. */
export function drawSquares(
  map: string | number,
  ground: ChapterMap['ground'],
  placed: readonly Placed[],
  { width: mapWidth, height: mapHeight }: { readonly width: number; readonly height: number },
): [path: string, drawing: Cutting][] {
  const things = placed.map(({ prop, x, y }) => ({ prop, x, y, size: PROPS[prop] }));
  // Rounded up, so that a last strip narrower than a square still gets one.
  const rows = Math.ceil(mapHeight / SQUARE);
  const columns = Math.ceil(mapWidth / SQUARE);
  return Array.from({ length: rows * columns }, (_, index) => {
    // Squares are counted row by row: with 4 columns, index 6 is row 1, column 2.
    const [row, column] = [Math.floor(index / columns), index % columns];
    const [left, top] = [column * SQUARE, row * SQUARE];
    // A thing across a border belongs to each square it touches; one that merely ends at the
    // border doesn't count.
    const seen = things.filter(
      ({ x, y, size: [width, height] }) =>
        x < left + SQUARE && x + width > left && y < top + SQUARE && y + height > top,
    );
    // Ground first, so that the things lie on it. Their places count from the square's corner and
    // may be negative: a thing at 500 in a square that begins at 512 is drawn at -12, and its left
    // part is cut off.
    const parts = [
      { drawing: sprite(`map/${ground}`), at: [0, 0] as const },
      ...seen.map(({ prop, x, y }) => ({ drawing: sprite(`map/${prop}`), at: [x - left, y - top] as const })),
    ];
    return [squareOf(map, row, column), { cut: [SQUARE, SQUARE], parts }];
  });
}
