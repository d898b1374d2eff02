import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Downloads } from '@/layer/assets/Downloads';
import { loadPackages, releasePackages } from '@/ui/framework/view/screenPackages';
import { findView } from '@/ui/framework/view/viewRegistry';
import { HOMES } from './homes';

const PAUSE_SECONDS = 5;

/**
 * Fetches what all homes are made of while the player looks at the first, once that stands: with it comes what most
 * screens share.
 */
export function fetchHomes(): void {
  const waiting = SchedulerManager.gInst().schedule(() => {
    if (Downloads.gInst().busy) return;
    SchedulerManager.gInst().unschedule(waiting);
    for (const { id } of HOMES) {
      const home = findView(id)?.cls;
      if (home) loadPackages(home, () => releasePackages(home));
    }
  }, PAUSE_SECONDS);
}
