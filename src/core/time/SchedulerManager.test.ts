/*
 * Checks that `SchedulerManager` plans callbacks for its owner and cancels no others. Time moves
 * only through the clock's `advance`, and the mocks count the calls.
 */
import { expect, test, vi } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { Scheduler } from '@/layer/time/Scheduler';
import { SchedulerManager } from './SchedulerManager';

const after = (seconds: number) => Clock.gInst().advance(seconds * 1000);

test('callbacks run every interval, so many times, until all are cancelled', async () => {
  const manager = SchedulerManager.gInst();
  manager.init({});
  const [endless, thrice, once, next, others] = [vi.fn(), vi.fn(), vi.fn(), vi.fn(), vi.fn()];
  manager.schedule(endless, 1);
  const handle = manager.schedule(thrice, 1, 3);
  manager.scheduleOnce(0.5, once);
  manager.scheduleNextFrame(next);
  // Belongs to another owner, so `unscheduleAll` must spare it: 4 calls before and 2 after make 6.
  Scheduler.gInst().schedule({}, others, 1);
  await after(4.01);
  expect([endless, thrice, once, next].map((callback) => callback.mock.calls.length)).toEqual([4, 3, 1, 1]);
  manager.unschedule(handle);
  // A screen may stop what it never started, so a missing handle must not throw.
  manager.unschedule(undefined);
  manager.unscheduleAll();
  await after(2);
  expect([endless, others].map((callback) => callback.mock.calls.length)).toEqual([4, 6]);
});

// Without an owner there is nothing to cancel by later, so no handle is given.
test('before it has an owner it only warns', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(SchedulerManager.gInst().schedule(() => {}, 1)).toBeUndefined();
  expect(warn).toHaveBeenCalledOnce();
});
