import { StringUtil } from '../utils/StringUtil';
import { clockText, DAY, HOUR, MINUTE, splitSeconds } from './duration';

const DURATION_TOKENS = [
  ['dd', DAY],
  ['hh', HOUR],
  ['uu', MINUTE],
  ['ss', 1],
] as const;

/** Between digits a single space is hardly seen. */
const BEFORE_CLOCK = / (?=hh)/;

/** How the game writes dates and durations. */
export class DateTexts {
  /** "yyyy" or "yy", "mm", "dd", "hh", "uu" for the minutes, "ss" and "ms", the first of each. */
  static formatDate(date: Date, format = 'yyyy/mm/dd hh:uu:ss'): string {
    const year = String(date.getFullYear());
    return [
      ['yyyy', year],
      ...(format.includes('yyyy') ? [] : [['yy', year.slice(-2)]]),
      ['mm', DateTexts.zeroPad(date.getMonth() + 1)],
      ['dd', DateTexts.zeroPad(date.getDate())],
      ['hh', DateTexts.zeroPad(date.getHours())],
      ['uu', DateTexts.zeroPad(date.getMinutes())],
      ['ss', DateTexts.zeroPad(date.getSeconds())],
      ['ms', StringUtil.renewZero(String(date.getMilliseconds()), 3)],
    ].reduce(
      (text, [token, value]) => text.replace(token as string, value as string),
      format.replace(BEFORE_CLOCK, '  '),
    );
  }

  static formatTime(seconds: number, format = 'yyyy-mm-dd hh:uu:ss'): string {
    return DateTexts.formatDate(new Date(seconds * 1000), format);
  }

  /** A token that the format lacks leaves its amount to the next smaller one. */
  static formatUsedTime(seconds: number, format = 'hh:uu:ss', pad = true): string {
    let left = Math.max(0, seconds);
    return DURATION_TOKENS.filter(([token]) => format.includes(token)).reduce((text, [token, size]) => {
      const amount = Math.floor(left / size);
      left %= size;
      return text.replace(token, pad ? DateTexts.zeroPad(amount) : String(amount));
    }, format);
  }

  static formatUsedTime1(seconds: number): string {
    return DateTexts.formatUsedTime(seconds, seconds >= DAY ? 'dd天hh时uu分' : 'hh时uu分ss秒');
  }

  /** The common countdown. */
  static formatUsedTime2(seconds: number): string {
    if (seconds >= DAY) return DateTexts.formatUsedTime(seconds, 'dd天hh时');
    return DateTexts.formatUsedTime(seconds, seconds >= HOUR ? 'hh时uu分' : 'uu分ss秒');
  }

  static formatUsedTime3(seconds: number): string {
    if (seconds >= DAY) return DateTexts.formatUsedTime(seconds, 'dd天');
    return DateTexts.formatUsedTime(seconds, seconds >= HOUR ? 'hh时' : 'uu分');
  }

  static formatRemainingTime(seconds: number): string {
    const { days, hours, minutes } = splitSeconds(Math.max(0, seconds));
    return days > 0 ? `${days}天${hours}时` : `${hours}时${minutes}分`;
  }

  /** Minutes, seconds and hundredths of a countdown in milliseconds. */
  static formatTimeMS(milliseconds: number): { text: string; m: number; s: number; ms: number } {
    const m = Math.floor(milliseconds / 60000);
    const s = Math.floor((milliseconds % 60000) / 1000);
    const ms = Math.floor((milliseconds % 1000) / 10);
    return { text: `${m}:${s}:${clockText(ms)}`, m, s, ms };
  }

  static zeroPad(number: number): string {
    return clockText(number);
  }
}
