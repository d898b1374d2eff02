import { Clock } from '@/layer/time/Clock';

/** Lets time pass on the run's clock, and what waits for promises go on. */
export function pass(ms = 100): Promise<void> {
  return Clock.gInst().advance(ms, () => new Promise(setImmediate));
}
