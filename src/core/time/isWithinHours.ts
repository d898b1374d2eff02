import { DAY, EAST, HOUR } from './duration';

/** Whether a moment lies in these hours of the server's day, both ends included. */
export function isWithinHours(seconds: number, [from = 0, to = 0]: readonly number[] = []): boolean {
  const passed = (seconds + EAST) % DAY;
  return passed >= HOUR * from && passed <= HOUR * to;
}
