/*
 * Checks that `EverySecond` replaces its tick when started twice: three seconds give three calls,
 * not six. After `stop` three more seconds pass and the count must stay.
 */
import { expect, test, vi } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { EverySecond } from './EverySecond';
import { SchedulerManager } from './SchedulerManager';

test('it runs once a second, however often its screen opens, and no more after that closes', async () => {
  SchedulerManager.gInst().init({});
  const act = vi.fn();
  const everySecond = new EverySecond(act);
  everySecond.start();
  everySecond.start();
  await Clock.gInst().advance(3000);
  expect(act).toHaveBeenCalledTimes(3);
  everySecond.stop();
  await Clock.gInst().advance(3000);
  expect(act).toHaveBeenCalledTimes(3);
});
