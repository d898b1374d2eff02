import { DateTexts } from './DateTexts';
import { DAY, HOUR, MINUTE } from './duration';
import { ServerTime } from './ServerTime';

/** The hour at which the game's day, week and month begin. */
const RESET_HOUR = 8;

/**
 * The calendar of the game, in seconds of server time on the device's calendar. On the server's opening day
 * the next reset is always that of the next day.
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
    const weekday = now.getDay() || 7;
    if (weekday === 1 && isBeforeReset(now)) return DateUtil.get8Hourse();
    return secondsAt(now, 8 - weekday, RESET_HOUR);
  }

  /** The next monthly reset. */
  static getFirstDayOfNextMonth(): number {
    const now = serverDate();
    if (now.getDate() === 1 && isBeforeReset(now)) return DateUtil.get8Hourse();
    return secondsAt(new Date(now.getFullYear(), now.getMonth() + 1), 0, RESET_HOUR);
  }

  static getOpen0Hours(): number {
    return secondsAt(serverDate(), 0, 0);
  }

  static getOpen8Hours(days: number): number {
    return secondsAt(serverDate(), days, RESET_HOUR);
  }

  /** Seconds until it is that hour again; a whole day when it has just begun. */
  static getSecondsTarget(hour: number): number {
    const now = serverDate();
    const days = now.getHours() >= hour || isOpeningDay() ? 1 : 0;
    return Math.max(0, secondsAt(now, days, hour) - ServerTime.gInst().serverTime);
  }

  /** Seconds until the reset with which the server's n-th open day begins. */
  static getSecsToTargetOpenDay(openDay: number): number {
    const days = openDay - ServerTime.gInst().openDays;
    return days > 0 ? (days - 1) * DAY + DateUtil.getSecondsTarget(RESET_HOUR) : 0;
  }

  /** The number of the day in UTC+8, by which features remember what was done today. */
  static getOppositeDays(): number {
    return Math.floor((ServerTime.gInst().serverTime + 8 * HOUR) / DAY);
  }

  static isSameDay(a: number, b: number): boolean {
    return dateOf(a).toDateString() === dateOf(b).toDateString();
  }

  /** Seconds since midnight. */
  static getHours(seconds: number): number {
    const date = dateOf(seconds);
    return date.getHours() * HOUR + date.getMinutes() * MINUTE + date.getSeconds();
  }

  static clearHourse(date: Date): Date {
    const cleared = new Date(date);
    cleared.setHours(0, 0, 0);
    return cleared;
  }

  /** The date of the next such weekday, 0 being Sunday; never today. */
  static getNextWeekDayDateOnly(weekday: number): string {
    const now = serverDate();
    const days = (weekday - now.getDay() + 7) % 7 || 7;
    return DateUtil.formatTime(secondsAt(now, days, 0), 'mm月dd日');
  }

  /** 0 is Sunday. A time of ten digits is in seconds, any other in milliseconds. */
  static getWeekdayNumber(time: number): number {
    return new Date(String(time).length === 10 ? time * 1000 : time).getDay();
  }

  /** 7 is Sunday. */
  static getWeekdayCustomNumber(time: number): number {
    return DateUtil.getWeekdayNumber(time) || 7;
  }
}

function dateOf(seconds: number): Date {
  return new Date(seconds * 1000);
}

function serverDate(): Date {
  return dateOf(ServerTime.gInst().serverTime);
}

function isOpeningDay(): boolean {
  const { serverTime, openServerTime } = ServerTime.gInst();
  return DateUtil.isSameDay(serverTime, openServerTime);
}

function isBeforeReset(now: Date): boolean {
  return !isOpeningDay() && now.getHours() < RESET_HOUR;
}

function secondsAt(date: Date, days: number, hour: number): number {
  const moment = new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hour);
  return Math.floor(moment.getTime() / 1000);
}
