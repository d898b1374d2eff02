export const MINUTE = 60;
export const HOUR = 3600;
export const DAY = 86400;
export const WEEK = 7 * DAY;
/** The server's clocks show UTC+8, wherever the player is. */
export const EAST = 8 * HOUR;

/** Seconds as whole days, the hours of the last day, the minutes of the last hour and what is left. */
export function splitSeconds(total: number) {
  return {
    days: Math.floor(total / DAY),
    hours: Math.floor((total % DAY) / HOUR),
    minutes: Math.floor((total % HOUR) / MINUTE),
    seconds: Math.floor(total % MINUTE),
  };
}

/** "01:05:09": every number with two digits at least. */
export function clockText(...numbers: number[]): string {
  return numbers.map((number) => String(number).padStart(2, '0')).join(':');
}
