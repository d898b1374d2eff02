/*
 * Checks random draws, shuffling, version order and the numeric helpers. A fresh run with a fixed
 * seed before each test makes the draws repeatable.
 */
import { beforeEach, expect, test } from 'vitest';
import { Random } from '@/layer/Random';
import { dropRun } from '@/layer/run';
import { MathUtils } from './MathUtils';

beforeEach(() => {
  dropRun();
  Random.gInst().seed(1);
});

test('draws by weight, never what weighs nothing', () => {
  const draws = Array.from({ length: 3000 }, () => MathUtils.randomByWeight([1, 0, 2]));
  const countOf = (place: number) => draws.filter((drawn) => drawn === place).length;
  // The running sums are 1, 1 and 3, so a draw below the second sum has already stopped at the
  // first.
  expect(countOf(1)).toBe(0);
  // With 0 digits the ratio may be off by less than 0.5.
  expect(countOf(2) / countOf(0)).toBeCloseTo(2, 0);
  expect(MathUtils.randomByWeight([])).toBe(0);
});

test('a shuffle keeps every item', () => {
  const list = Array.from({ length: 20 }, (_, index) => index);
  const shuffled = [...list];
  MathUtils.mix(shuffled);
  expect(shuffled).not.toEqual(list);
  expect(shuffled.sort((a, b) => a - b)).toEqual(list);
});

// Parts compare as numbers, so 10 beats 9, and a missing part counts as 0. "beta" gives NaN, which
// is passed over, and 3 against 2 decides.
test.each([
  ['1.2', '1.2.0', 0],
  ['1.10', '1.9', 1],
  ['2.0.1', '2.1', -1],
  ['1.beta.3', '1.0.2', 1],
])('version %s against %s', (a, b, order) => {
  expect(MathUtils.compareVersion(a, b)).toBe(order);
});

test('curves, series and rounding', () => {
  const [start, control, end] = [
    { x: 0, y: 0 },
    { x: 10, y: 20 },
    { x: 20, y: 0 },
  ];
  expect(MathUtils.bessel2eLevel(0.5, start, control, end)).toEqual({ x: 10, y: 10 });
  // Both middle shares are 0.375, so y is 2 * 0.375 * 20 = 15.
  expect(MathUtils.bassel3Level(0.5, start, control, control, end)).toEqual({ x: 10, y: 15 });
  expect(MathUtils.getAngle(start, { x: 0, y: 5 })).toBe(90);
  // 2 + 5 + 8 + 11 = 26.
  expect(MathUtils.arithmetic(2, 3, 4)).toBe(26);
  expect(MathUtils.inverseArithmetic(2, 3, 26)).toBe(4);
  expect([MathUtils.toDecimal(2.345), MathUtils.toDecimal('none')]).toEqual([2.35, 0]);
  expect([1, 999, 1000].map(MathUtils.log10)).toEqual([0, 2, 3]);
});
