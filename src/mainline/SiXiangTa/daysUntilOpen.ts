import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';

const WEEK = 7;

/** How many days until a tower opens that does so on two days of the week; 0 while it is open. */
export function daysUntilOpen(days: readonly number[]): number {
  const today = DateUtil.getWeekdayCustomNumber(ServerTime.gInst().serverTime);
  return Math.min(...days.map((day) => (day - today + WEEK) % WEEK));
}
