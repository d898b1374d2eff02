/*
 * Turns a count of seconds into display text, either as clock digits or with Chinese units. Both
 * methods split the total with splitSeconds, join the parts they need and keep no state.
 */
import { clockText, HOUR, splitSeconds } from './duration';

/** Countdowns of the idle main line. */
export class TimeLib {
  static formatTime(total: number, forceHours = false, noSeconds = false): string {
    const { minutes, seconds } = splitSeconds(total);
    if (!forceHours && total < HOUR) return clockText(minutes, seconds);
    // Counted from the whole total, since splitSeconds gives only the hours of the last day: 90000
    // seconds read 25:00:00, not 01:00:00.
    const hours = Math.floor(total / HOUR);
    return noSeconds ? clockText(hours, minutes) : clockText(hours, minutes, seconds);
  }

  /** Mode 1 is the shortest form, 3 the longest. */
  static getTimeFormatDay(total: number | string, mode: number): string {
    // Text that is not a number becomes NaN and then 0.
    const { days, hours, minutes, seconds } = splitSeconds(Number(total) || 0);
    if (days > 0) {
      const rest = { 1: '', 3: `${minutes}分${seconds}秒` }[mode] ?? `${minutes}分`;
      return `${days}天${hours}小时${rest}`;
    }
    if (mode === 1) return hours > 0 ? clockText(hours, minutes, seconds) : clockText(minutes, seconds);
    return `${hours > 0 ? `${hours}小时` : ''}${minutes}分${seconds}秒`;
  }
}
