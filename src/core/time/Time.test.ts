/*
 * Checks the game's clock and local calendar in `Time`, and the texts for durations in `Time` and
 * `TimeLib`. Each test starts with a new run, so no boot or network time is left over from the
 * last one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { Time } from './Time';
import { TimeLib } from './TimeLib';

const at = (text: string) => new Date(text).getTime();

beforeEach(() => {
  dropRun();
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

// The boot is at 12:00 and 5 seconds of running follow, so it is 12:0:5 although the device says
// 2030. The network time then moves it to 13:00, and a time of 0 is ignored.
test('later changes of the device clock do not move it, the network time does', async () => {
  const clock = Clock.gInst();
  clock.set(at('2024-07-03 12:00'));
  const time = Time.gInst();
  time._configBoot();
  clock.set(at('2030-01-01'));
  await clock.advance(5000);
  expect(Time.formatTime()).toBe('2024-7-3 12:0:5');
  time.setNetTime(at('2024-07-03 13:00'));
  time.setNetTime(0);
  expect(Time.formatHM()).toBe('13:0');
});

// The first and last second of the week must both lead back to the same Monday, and the minute
// before it to another week.
test('a week runs from Monday to Sunday', () => {
  const monday = at('2024-07-01 00:00');
  const times = ['2024-07-01 00:00:00', '2024-07-04 12:00:00', '2024-07-07 23:59:59'].map(at);
  expect(times.map(Time.getWeekStartTime)).toEqual([monday, monday, monday]);
  expect(times.map(Time.getWeekDay)).toEqual([1, 4, 7]);
  expect(Time.isSameWeek(at('2024-06-30 23:59'), monday)).toBe(false);
});

test.each([
  ['2024-02-10', 29],
  ['2023-12-31', 31],
])('the month of %s has %i days', (date, days) => {
  expect(Time.getMonthDays(at(date))).toBe(days);
});

// The simple form shows two units and rounds the smaller up: 3661 seconds are 1 hour, 1 minute and
// 1 second, written as 1 hour 2 minutes.
test.each([
  [0, '0秒', '0秒', '00:00:00', '00分00秒'],
  [3600, '1小时0分0秒', '60分0秒', '01:00:00', '60分00秒'],
  [3661, '1小时1分1秒', '1小时2分', '01:01:01', '61分01秒'],
  [90061, '1天1小时1分1秒', '1天2小时', '25:01:01', '1501分01秒'],
])('%i seconds as texts', (seconds, smart, simple, hours, minutes) => {
  const { formatSmart, formatSmartSimple, formatToHour, formatToMinuteChinese } = Time;
  const formats = [formatSmart, formatSmartSimple, formatToHour, formatToMinuteChinese];
  expect(formats.map((format) => format(seconds))).toEqual([smart, simple, hours, minutes]);
});

// Hours appear from 3600 seconds on, or earlier when the second argument asks for them. Text that
// is no number counts as 0.
test.each([
  [TimeLib.formatTime(59), '00:59'],
  [TimeLib.formatTime(59, true), '00:00:59'],
  [TimeLib.formatTime(3600), '01:00:00'],
  [TimeLib.formatTime(3600, false, true), '01:00'],
  [TimeLib.formatTime(360000), '100:00:00'],
  [TimeLib.getTimeFormatDay(90061, 1), '1天1小时'],
  [TimeLib.getTimeFormatDay(90061, 2), '1天1小时1分'],
  [TimeLib.getTimeFormatDay(90061, 3), '1天1小时1分1秒'],
  [TimeLib.getTimeFormatDay(3661, 1), '01:01:01'],
  [TimeLib.getTimeFormatDay('3661', 2), '1小时1分1秒'],
  [TimeLib.getTimeFormatDay('none', 1), '00:00'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
