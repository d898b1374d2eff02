/*
 * Pins the edges of the drop zones: x 147 still means front seat 1, x 146 back seat 4.
 */
import { expect, test } from 'vitest';
import { getDropIndex } from './getDropIndex';

test.each([
  [200, 100, 1],
  [147, 133, 1],
  [146, 7, 4],
  [197, 200, 2],
  [196, 200, 5],
  [400, 469, 3],
  [0, 297, 6],
  [401, 200, 0],
  [200, 150, 0],
  [200, 6, 0],
  [200, 470, 0],
])('at %i, %i lies seat %i', (x, y, seat) => {
  expect(getDropIndex({ x, y })).toBe(seat);
});
