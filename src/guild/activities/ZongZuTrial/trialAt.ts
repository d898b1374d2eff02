import { DAY } from '@/core/time/duration';

/** Tuesday, Thursday and Saturday. */
const WEEKDAYS = [2, 4, 6];

/** The trial that runs, or the latest one: each lasts a day of the game, from 08:00 on. Its end is its last second. */
export function trialAt(time: number) {
  const today = Math.floor(time / DAY);
  const day = [today, today - 1, today - 2].find((day) => WEEKDAYS.includes(weekdayOf(day))) ?? today;
  const begin = day * DAY;
  return { type: WEEKDAYS.indexOf(weekdayOf(day)) + 1, begin, end: begin + DAY - 1 };
}

/** Days turn at 08:00 in the east, which is midnight in UTC. */
function weekdayOf(day: number): number {
  return new Date(day * DAY * 1000).getUTCDay();
}
