import { expect, test } from 'vitest';
import { isWithin } from './bottleHours';

test.each([
  ['11:00:00', true],
  ['14:00:00', true],
  ['10:59:59', false],
  ['14:00:01', false],
])('a bottle for 11 to 14 is free at %s: %s', (time, isFree) => {
  expect(isWithin(Date.parse(`2026-03-02T${time}`) / 1000, [11, 14])).toBe(isFree);
});
