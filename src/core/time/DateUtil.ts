import { DateTexts } from './DateTexts';
import { DAY, EAST, HOUR, MINUTE } from './duration';
import { ServerTime } from './ServerTime';

/** The hour at which the game's day, week and month begin. */
const RESET_HOUR = 8;

/**
 * The server's calendar, by which everything ends and begins anew, in seconds of its time. On its opening day the
 * next reset is always that of the next day.
 */
export class DateUtil extends DateTexts {
  static readonly getDaySecond = DAY;
  static readonly getHoursSecond = HOUR;

  /** The next daily reset. */
  static get8Hourse(): number {
    const today = secondsAt(serverDate(), 0, RESET_HOUR);
    return isOpeningDay() || today < ServerTime.gInst().serverTime ? today + DAY : today;
  }

  /** The next weekly reset. */
  static getNextMonday(): number {
    const now = serverDate();
    const weekday = now.getUTCDay() || 7;
    if (weekday === 1 && isBeforeReset(now)) return DateUtil.get8Hourse();
    return secondsAt(now, 8 - weekday, RESET_HOUR);
  }

  /** The next monthly reset. */
  static getFirstDayOfNextMonth(): number {
    const now = serverDate();
    if (now.getUTCDate() === 1 && isBeforeReset(now)) return DateUtil.get8Hourse();
    return secondsAt(new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1)), 0, RESET_HOUR);
  }

  static getOpen0Hours(): number {
    return secondsAt(serverDate(), 0, 0);
  }

  static getOpen8Hours(days: number): number {
    return secondsAt(serverDate(), days, RESET_HOUR);
  }

  /** Seconds until it is that hour again, or until the next reset; a whole day when it has just begun. */
  static getSecondsTarget(hour = RESET_HOUR): number {
    const now = serverDate();
    const days = now.getUTCHours() >= hour || isOpeningDay() ? 1 : 0;
    return Math.max(0, secondsAt(now, days, hour) - ServerTime.gInst().serverTime);
  }

  /** Seconds until the reset with which the server's n-th open day begins. */
  static getSecsToTargetOpenDay(openDay: number): number {
    const days = openDay - ServerTime.gInst().openDays;
    return days > 0 ? (days - 1) * DAY + DateUtil.getSecondsTarget() : 0;
  }

  /** The number of the day, by which features remember what was done today. */
  static getOppositeDays(): number {
    return dayOf(ServerTime.gInst().serverTime);
  }

  static isSameDay(a: number, b: number): boolean {
    return dayOf(a) === dayOf(b);
  }

  /** Seconds since the player's own midnight: the sky of the game is his. */
  static getHours(seconds: number): number {
    const date = new Date(seconds * 1000);
    return date.getHours() * HOUR + date.getMinutes() * MINUTE + date.getSeconds();
  }

  /** The midnight before it, with its milliseconds. */
  static clearHourse(date: Date): Date {
    const midnight = dayOf(date.getTime() / 1000) * DAY - EAST;
    return new Date(midnight * 1000 + date.getMilliseconds());
  }

  /** The date of the next such weekday, 0 being Sunday; never today. */
  static getNextWeekDayDateOnly(weekday: number): string {
    const now = serverDate();
    const days = (weekday - now.getUTCDay() + 7) % 7 || 7;
    const date = new Date(now.getTime() + days * DAY * 1000);
    return `${DateUtil.zeroPad(date.getUTCMonth() + 1)}月${DateUtil.zeroPad(date.getUTCDate())}日`;
  }

  /** 0 is Sunday. A time of ten digits is in seconds, any other in milliseconds. */
  static getWeekdayNumber(time: number): number {
    return dateOf(String(time).length === 10 ? time : time / 1000).getUTCDay();
  }

  /** 7 is Sunday. */
  static getWeekdayCustomNumber(time: number): number {
    return DateUtil.getWeekdayNumber(time) || 7;
  }
}

/** Its UTC fields are what the server's clocks show. */
function dateOf(seconds: number): Date {
  return new Date((seconds + EAST) * 1000);
}

function dayOf(seconds: number): number {
  return Math.floor((seconds + EAST) / DAY);
}

function serverDate(): Date {
  return dateOf(ServerTime.gInst().serverTime);
}

function isOpeningDay(): boolean {
  const { serverTime, openServerTime } = ServerTime.gInst();
  return DateUtil.isSameDay(serverTime, openServerTime);
}

function isBeforeReset(now: Date): boolean {
  return !isOpeningDay() && now.getUTCHours() < RESET_HOUR;
}

function secondsAt(date: Date, days: number, hour: number): number {
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + days, hour) / 1000 - EAST;
}
