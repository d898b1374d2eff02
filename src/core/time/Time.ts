/*
 * Keeps a clock that later changes of the device's time can't move, and answers calendar questions
 * in the device's time zone. `_configBoot` notes the device's time once, `now` adds the running
 * time to it, and `setNetTime` stores the correction that brings `now` to the network's time.
 * `_configBoot` has to come first, since the correction is worked out against the boot time. The
 * calendar functions split a time by `getTime`, which falls back on `now`, and build their limits
 * again with `midnight`.
 */
import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { log } from '../utils/log';
import { DAY } from './duration';
import * as durationTexts from './durationTexts';

const DAY_MS = DAY * 1000;

type Fields = ReturnType<typeof Time.getTime>;

/**
 * The class's static fields are made by this and by `written` while the class is still being set
 * up. That works because `Time` is read only when the inner function is called.
 */
const field =
  (name: keyof Fields) =>
  (time?: number): number =>
    Time.getTime(time)[name];

const written =
  (pattern: string) =>
  (time?: number): string => {
    const { year: Y, month: M, day: D, hour: h, minute: m, second: s } = Time.getTime(time);
    const values: Record<string, number> = { Y, M, D, h, m, s };
    // One pass over the pattern, so a value put in is never replaced again. Numbers aren't padded:
    // 13:00 is written as "13:0".
    return pattern.replace(/[YMDhms]/g, (letter) => String(values[letter]));
  };

/**
 * The device's clock at the launch, moved on by the game's own running time, and a calendar in milliseconds.
 * A time left out, or 0, means now.
 */
export class Time extends Singleton {
  static readonly getYear = field('year');
  /** 1 to 12. */
  static readonly getMonth = field('month');
  /**
   * The day of the month; the weekday comes from `getWeekDay`.
   */
  static readonly getDay = field('day');
  static readonly getHour = field('hour');
  static readonly getMinute = field('minute');
  static readonly getSecond = field('second');

  static readonly formatTime = written('Y-M-D h:m:s');
  static readonly formatTimeChinese = written('Y年M月D日 h:m:s');
  static readonly formatYMDHM = written('Y-M-D h:m');
  static readonly formatYMDHMChinese = written('Y年M月D日 h时m分');
  static readonly formatYMD = written('Y-M-D');
  static readonly formatYMDChinese = written('Y年M月D日');
  static readonly formatMDHMS = written('M-D h:m:s');
  static readonly formatMDHMSChinese = written('M月D日 h时m分s秒');
  static readonly formatMD = written('M-D');
  static readonly formatMDChinese = written('M月D日');
  static readonly formatHM = written('h:m');
  static readonly formatHMChinese = written('h时m分');
  static readonly formatHMS = written('h:m:s');
  static readonly formatHMSChinese = written('h时m分s秒');

  /**
   * These take a duration in seconds, unlike the calendar around them.
   */
  static readonly formatSmart = durationTexts.formatSmart;
  static readonly formatSmartSimple = durationTexts.formatSmartSimple;
  static readonly formatToHour = durationTexts.formatToHour;
  static readonly formatToHourChinese = durationTexts.formatToHourChinese;
  static readonly formatToMinute = durationTexts.formatToMinute;
  static readonly formatToMinuteChinese = durationTexts.formatToMinuteChinese;

  /**
   * While this is 0, `now` is counted from 1970.
   */
  #osBootTime = 0;
  #netTime = 0;
  #netTimeDiff = 0;

  get osBootTime(): number {
    return this.#osBootTime;
  }

  /**
   * As last received; it doesn't move on, `now` does.
   */
  get netTime(): number {
    return this.#netTime;
  }

  /** Network time minus local time. */
  get netTimeDiff(): number {
    return this.#netTimeDiff;
  }

  get runTime(): number {
    return Math.floor(Clock.gInst().running);
  }

  /**
   * Booted at 12:00:00, after 5 seconds and with a correction of 59 minutes 55 seconds, it gives
   * 13:00:00.
   */
  get now(): number {
    return this.#osBootTime + this.runTime + this.#netTimeDiff;
  }

  _configBoot(): void {
    this.#osBootTime = Clock.gInst().now;
    log('系统启动时间', this.#osBootTime);
  }

  /**
   * A missing time, 0, keeps the former correction. The running time is taken off here because
   * `now` adds it again.
   */
  setNetTime(time: number): void {
    if (!time) return;
    this.#netTime = time;
    this.#netTimeDiff = Math.floor(time - this.#osBootTime - this.runTime);
    const [net, boot] = [Time.formatTime(time), Time.formatTime(this.#osBootTime)];
    log(`设置网络时间: net(${net}), boot(${boot}), diff(${Math.abs(this.#netTimeDiff / 1000)}秒)`);
  }

  static msTos(ms = 0): number {
    return Math.floor(ms / 1000);
  }

  static sToMs(seconds = 0): number {
    return seconds * 1000;
  }

  static getTime(time?: number) {
    const date = new Date(time || Time.gInst().now);
    return {
      year: date.getFullYear(),
      month: date.getMonth() + 1,
      day: date.getDate(),
      hour: date.getHours(),
      minute: date.getMinutes(),
      second: date.getSeconds(),
    };
  }

  static getDayStartTime(time?: number): number {
    const { year, month, day } = Time.getTime(time);
    return midnight(year, month, day);
  }

  /**
   * The end is exclusive, as are those of the week, month and year: it is the first moment after
   * them.
   */
  static getDayEndTime(time?: number): number {
    return Time.getDayStartTime(time) + DAY_MS;
  }

  /** 1 is Monday, 7 Sunday. */
  static getWeekDay(time?: number): number {
    // `getDay` gives 0 for Sunday, which would otherwise begin the week instead of ending it.
    return new Date(Time.getDayStartTime(time)).getDay() || 7;
  }

  static getWeekStartTime(time?: number): number {
    const { year, month, day } = Time.getTime(time);
    // May reach into the month before: for Sunday, 2 June 2024, it is 2 + 1 - 7 = -4, which `Date`
    // takes as 27 May.
    return midnight(year, month, day + 1 - Time.getWeekDay(time));
  }

  static getWeekEndTime(time?: number): number {
    return Time.getWeekStartTime(time) + 7 * DAY_MS;
  }

  static getMonthStartTime(time?: number): number {
    const { year, month } = Time.getTime(time);
    return midnight(year, month);
  }

  static getMonthEndTime(time?: number): number {
    const { year, month } = Time.getTime(time);
    // In December this is month 13, which `Date` carries over to January of the next year.
    return midnight(year, month + 1);
  }

  static getYearStartTime(time?: number): number {
    return midnight(Time.getYear(time));
  }

  static getYearEndTime(time?: number): number {
    return midnight(Time.getYear(time) + 1);
  }

  static getMonthDays(time?: number): number {
    // Where clocks change, a month is an hour longer or shorter than whole days; rounding removes
    // that.
    return Math.round((Time.getMonthEndTime(time) - Time.getMonthStartTime(time)) / DAY_MS);
  }

  /**
   * Without `b` it compares with now, as do the three below.
   */
  static isSameDay(a: number, b?: number): boolean {
    return Time.getDayStartTime(a) === Time.getDayStartTime(b);
  }

  static isSameWeek(a: number, b?: number): boolean {
    // Comparing the Mondays also works across the new year: 30 December 2024 and 1 January 2025
    // share one.
    return Time.getWeekStartTime(a) === Time.getWeekStartTime(b);
  }

  static isSameMonth(a: number, b?: number): boolean {
    return Time.getMonthStartTime(a) === Time.getMonthStartTime(b);
  }

  static isSameYear(a: number, b?: number): boolean {
    return Time.getYear(a) === Time.getYear(b);
  }
}

/**
 * Months count from 1 here, but from 0 in `Date`. Days and months out of range are carried over,
 * on which the week's start and the month's end rely.
 */
function midnight(year: number, month = 1, day = 1): number {
  return new Date(year, month - 1, day).getTime();
}
