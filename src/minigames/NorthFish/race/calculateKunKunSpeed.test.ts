/*
 * Pins the curve at its seam, where 400 and 401 both give 3.04, and the fallback for NaN.
 */
import { expect, test } from 'vitest';
import { calculateKunKunSpeed } from './calculateKunKunSpeed';

test.each([
  [0, 2.5],
  [100, 2.635],
  [400, 3.04],
  [401, 3.04],
  [1000, 3.1],
  [5000, 3.57],
  [20_000, 4.54],
  [30_000, 5],
  [100_000, 7.15],
  [Number.NaN, 2],
])('a creature of growth %f runs at %f', (growth, speed) => {
  expect(calculateKunKunSpeed(growth)).toBeCloseTo(speed, 9);
});
