/*
 * Checks both ends of the window and one second beyond each, with moments written in UTC+8 while
 * the process runs on New York time.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { isWithinHours } from './isWithinHours';

test.each([
  ['11:00:00', true],
  ['14:00:00', true],
  ['10:59:59', false],
  ['14:00:01', false],
])('wherever the player is, 11 to 14 o’clock are the server’s: %s is %s', (time, isWithin) => {
  vi.stubEnv('TZ', 'America/New_York');
  onTestFinished(() => void vi.unstubAllEnvs());
  expect(isWithinHours(Date.parse(`2026-03-02T${time}+08:00`) / 1000, [11, 14])).toBe(isWithin);
});
