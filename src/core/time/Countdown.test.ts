/*
 * Checks what a `Countdown` tells its screen, and when. The callbacks for the seconds and for the
 * end write into one list, `heard`, so their order is checked too. The scheduler needs an owner
 * before it plans a tick, hence `init`.
 */
import { beforeEach, expect, test } from 'vitest';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { Countdown } from './Countdown';
import { SchedulerManager } from './SchedulerManager';
import { ServerTime } from './ServerTime';

const after = (seconds: number) => Clock.gInst().advance(seconds * 1000);

let heard: unknown[];
let countdown: Countdown;
beforeEach(() => {
  dropRun();
  SchedulerManager.gInst().init({});
  heard = [];
  countdown = new Countdown(
    (left) => heard.push(left),
    () => heard.push('end'),
  );
});

test('every second is shown, the first at once, and the end is told once', async () => {
  countdown.start(5);
  await after(1);
  // Starting again at 4 - 2 = 2 replaces the old tick, so no second is told twice.
  countdown.start(countdown.secondsLeft - 2);
  await after(5);
  expect(heard).toEqual([5, 4, 2, 1, 0, 'end']);
});

test('it follows the server time, also past the end', async () => {
  ServerTime.gInst().serverTime = 100;
  countdown.startUntil(103);
  // The next tick finds 103 - 110 = -7, which is shown as 0 and ends it.
  ServerTime.gInst().serverTime = 110;
  await after(3);
  expect(heard).toEqual([3, 0, 'end']);
  countdown.startUntil(103);
  // Starting past the end shows 0 at once; the end would follow on a tick.
  expect(heard.slice(3)).toEqual([0]);
});

test('a stopped one stays silent', async () => {
  countdown.start(5);
  countdown.stop();
  await after(9);
  expect([heard, countdown.secondsLeft]).toEqual([[5], 0]);
});
