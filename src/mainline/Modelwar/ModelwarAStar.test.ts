/*
 * Checks the ways found on small maps drawn as text, where a dot is walkable and any other sign is
 * a wall. Each search starts in the top left cell, and the points of the way are turned back into
 * columns and rows.
 */
import { expect, test } from 'vitest';
import { ModelwarAStar } from './ModelwarAStar';
import { TileMap } from './maps/TileMap';

/** Dots can be walked on. */
function walk(picture: readonly string[], from: readonly [number, number], to: readonly [number, number]) {
  const physicalLayer = picture.map((line) => [...line].map((sign) => Number(sign === '.')));
  const finder = ModelwarAStar.gInst();
  finder.initMap(new TileMap({ tile: 50, layers: { physicalLayer }, points: {} }));
  // Points beside the middle show that any place in a cell will do: column 2 gives x 120, which is
  // still cell 2.
  const middle = ([column, row]: readonly [number, number]) => ({ x: column * 50 + 20, y: row * 50 + 30 });
  // Ways lead through the middles of cells: x 125 becomes (125 - 25) / 50 = 2. When there is no
  // way, null turns into undefined here.
  return finder.findPath(middle(from), middle(to))?.map(({ x, y }) => [(x - 25) / 50, (y - 25) / 50]);
}

test.each([
  {
    what: 'straight on',
    picture: ['....'],
    to: [3, 0],
    way: [
      [1, 0],
      [2, 0],
      [3, 0],
    ],
  },
  { what: 'between two corners', picture: ['.#', '#.'], to: [1, 1], way: [[1, 1]] },
  {
    what: 'around a wall',
    picture: ['.#.', '.#.', '...'],
    to: [2, 0],
    way: [
      [0, 1],
      [1, 2],
      [2, 1],
      [2, 0],
    ],
  },
  {
    what: 'of two equal ways the one that was seen first',
    picture: ['...', '.#.', '...'],
    to: [2, 2],
    way: [
      [1, 0],
      [2, 1],
      [2, 2],
    ],
  },
  { what: 'within one cell', picture: ['.'], to: [0, 0], way: [] },
  { what: 'into a wall', picture: ['.#'], to: [1, 0], way: undefined },
  { what: 'off the map', picture: ['..'], to: [5, 0], way: undefined },
  { what: 'to an island', picture: ['.#.'], to: [2, 0], way: undefined },
] as const)('finds the way $what', ({ picture, to, way }) => {
  expect(walk(picture, [0, 0], to)).toEqual(way);
});
