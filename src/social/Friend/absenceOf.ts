/*
 * Turns the time a player left into one unit, rounded down: 90 minutes read as 1 hour, 47 hours as
 * 1 day.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DAY, HOUR, MINUTE } from '@/core/time/duration';

/** For how long a player has been away. */
export function absenceOf(since: number): string {
  const seconds = GlobalCtrl.gInst().serverTime - since;
  if (seconds < HOUR) return `离线${Math.floor(seconds / MINUTE)}分钟`;
  if (seconds < DAY) return `离线${Math.floor(seconds / HOUR)}小时`;
  return `离线${Math.floor(seconds / DAY)}天`;
}
