import { Clock } from '@/layer/time/Clock';

const FIRST_PAUSE_MS = 250;
const LONGEST_PAUSE_MS = 4000;

/** Lets what fails try again and again, ever more slowly. */
export function persistently(attempt: (retry: () => void) => void, pause = FIRST_PAUSE_MS): void {
  const longer = Math.min(pause * 2, LONGEST_PAUSE_MS);
  attempt(() => Clock.gInst().after(pause, () => persistently(attempt, longer)));
}
