/*
 * Checks the server's calendar in `DateUtil` and the texts it inherits for dates and durations.
 * Moments are written as the server's clocks in UTC+8 show them, turned into seconds and put into
 * `ServerTime`, from which the calendar functions take the present. The calendar cases run in two
 * time zones of the device, as the results must not depend on it.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { HOUR } from '@/core/time/duration';
import { DateUtil } from './DateUtil';
import { ServerTime } from './ServerTime';

/** By the server's clocks. */
const seconds = (text: string) => Date.parse(`${text.replace(' ', 'T')}+08:00`) / 1000;

/**
 * Sets the present. The opening is by default long past, so the rule for the opening day stays out
 * of play; `openDays` is fixed at 3, whatever the dates say.
 */
function at(now: string, openedAt = '2024-01-01 12:00'): void {
  Object.assign(ServerTime.gInst(), {
    serverTime: seconds(now),
    openServerTime: seconds(openedAt),
    openDays: 3,
  });
}

describe.each(['Asia/Shanghai', 'America/New_York'])('in %s', (zone) => {
  beforeEach(() => void vi.stubEnv('TZ', zone));
  afterEach(() => void vi.unstubAllEnvs());

  // 2024-07-01 was a Monday.
  test.each([
    ['a Monday, the 1st, before 08:00', '2024-07-01 07:00', '07-01', '07-01', '07-01'],
    ['exactly 08:00', '2024-07-01 08:00', '07-01', '07-08', '08-01'],
    ['after 08:00', '2024-07-01 09:00', '07-02', '07-08', '08-01'],
    ['a Sunday night', '2024-07-14 23:00', '07-15', '07-15', '08-01'],
    ['a month with fewer days ahead', '2024-08-31 12:00', '09-01', '09-02', '09-01'],
  ])('resets from %s', (_when, now, day, week, month) => {
    at(now);
    // At exactly 08:00 the three differ: the daily reset is still the one due now, while the
    // weekly and monthly ones are already the next.
    const resets = [DateUtil.get8Hourse(), DateUtil.getNextMonday(), DateUtil.getFirstDayOfNextMonth()];
    expect(resets).toEqual([day, week, month].map((date) => seconds(`2024-${date} 08:00`)));
  });

  // A Monday, the 1st, before 08:00 would have all three resets an hour later. The opening day
  // moves each to a later date, and the wait becomes 1 + 24 = 25 hours.
  test('on the opening day no reset comes before the next day', () => {
    at('2024-07-01 07:00', '2024-07-01 06:00');
    expect(DateUtil.get8Hourse()).toBe(seconds('2024-07-02 08:00'));
    expect(DateUtil.getNextMonday()).toBe(seconds('2024-07-08 08:00'));
    expect(DateUtil.getFirstDayOfNextMonth()).toBe(seconds('2024-08-01 08:00'));
    expect(DateUtil.getSecondsTarget(8)).toBe(25 * HOUR);
  });

  // With 3 open days, day 4 begins at the next reset and day 5 another 24 hours later. At 08:00
  // sharp the wait is a whole day, not 0.
  test.each([
    ['2024-07-03 07:00', 1, 25],
    ['2024-07-03 08:00', 24, 48],
    ['2024-07-03 20:00', 12, 36],
  ])('at %s the hours to 08:00, to the next open day and to the one after it', (now, toEight, toSecond) => {
    at(now);
    expect(DateUtil.getSecondsTarget(8)).toBe(toEight * HOUR);
    expect(DateUtil.getSecsToTargetOpenDay(4)).toBe(toEight * HOUR);
    expect(DateUtil.getSecsToTargetOpenDay(5)).toBe(toSecond * HOUR);
  });

  test('a date without its hours is midnight', () => {
    const [evening, midnight] = [seconds('2024-07-03 20:00') * 1000, seconds('2024-07-03 00:00') * 1000];
    // The 7 milliseconds survive, as only hours, minutes and seconds are cleared.
    expect(DateUtil.clearHourse(new Date(evening + 7)).getTime()).toBe(midnight + 7);
  });

  test('the number of the day changes at midnight in UTC+8', () => {
    const server = ServerTime.gInst();
    // 57600 seconds are 16:00 UTC, thus midnight in UTC+8; one second earlier it is still day 0.
    const days = [57599, 57600].map((time) => {
      server.serverTime = time;
      return DateUtil.getOppositeDays();
    });
    expect(days).toEqual([0, 1]);
  });

  test('weekdays are told from seconds and milliseconds alike', () => {
    at('2024-07-03 12:00');
    const sunday = seconds('2024-07-07 12:00');
    expect([sunday, sunday * 1000].map(DateUtil.getWeekdayCustomNumber)).toEqual([7, 7]);
    // Counted from a Wednesday: Sunday is 4 days ahead, Wednesday itself a full 7, Thursday 1.
    expect([0, 3, 4].map(DateUtil.getNextWeekDayDateOnly)).toEqual(['07月07日', '07月10日', '07月04日']);
  });
});

// 90061 seconds are 1 day, 1 hour, 1 minute and 1 second; without a token for days the hours
// become 25. The date is read and written in the device's own zone, so its text is the same in
// any.
test.each([
  ['formatUsedTime', [-5], '00:00:00'],
  ['formatUsedTime', [90061], '25:01:01'],
  ['formatUsedTime', [5, 'uu分ss秒', false], '0分5秒'],
  ['formatUsedTime1', [90061], '01天01时01分'],
  ['formatUsedTime2', [3599], '59分59秒'],
  ['formatUsedTime2', [3600], '01时00分'],
  ['formatUsedTime2', [86400], '01天00时'],
  ['formatUsedTime3', [3599], '59分'],
  ['formatRemainingTime', [-1], '0时0分'],
  ['formatRemainingTime', [59], '0时0分'],
  ['formatRemainingTime', [90000], '1天1时'],
  ['formatDate', [new Date('2024-07-03 04:05:06.007'), 'yy/mm/dd hh:uu:ss.ms'], '24/07/03  04:05:06.007'],
] as const)('%s(%s)', (name, args, expected) => {
  // Taken off the class, the function has no `this`, so these must call each other by class name.
  const format = DateUtil[name] as (...args: readonly unknown[]) => string;
  expect(format(...args)).toBe(expected);
});

test('a countdown in hundredths', () => {
  expect(DateUtil.formatTimeMS(65050)).toEqual({ text: '1:5:05', m: 1, s: 5, ms: 5 });
});
