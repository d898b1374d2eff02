/*
 * Checks that the hour of a zone's opening doesn't shift its days.
 */
import { expect, test } from 'vitest';
import { Calendar } from './Calendar';

const secondsAt = (text: string) => Date.parse(`2026-03-${text}+08:00`) / 1000;

test.each(['02T00:00', '02T08:00', '02T23:00'])(
  'opened at %s, the zone turns its days at 08:00',
  (opening) => {
    const calendar = new Calendar(() => 0);
    calendar.openTime = secondsAt(opening);
    // 07:00 on the 2nd comes before that day's turn, yet counts as day 1, the lowest number there
    // is.
    const days = ['02T07:00', '02T23:30', '03T07:59', '03T08:00', '04T07:59'].map((time) => {
      calendar.time = secondsAt(time);
      return calendar.openDays;
    });
    expect(days).toEqual([1, 1, 1, 2, 2]);
    expect(calendar.beginOf(2)).toBe(secondsAt('03T08:00'));
  },
);
