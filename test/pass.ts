import { Clock } from '@/layer/time/Clock';

/** Lets time pass on the run's clock, and what waits for promises go on. */
export async function pass(ms = 100): Promise<void> {
  const clock = Clock.gInst();
  await clock.advance(ms, () => new Promise(process.nextTick));
  // A client that has started anew meanwhile has a clock of its own.
  if (clock !== Clock.gInst()) await pass(ms);
}
