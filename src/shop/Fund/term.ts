import { DAY } from '@/core/time/duration';

/** How long a fund that pays by day lasts, in seconds. */
export const TERM = 30 * DAY;

/** The number of a fund's day, the first one being 1. */
export function dayOf(startTime: number, time: number): number {
  return Math.max(1, Math.ceil((time - startTime) / DAY));
}
