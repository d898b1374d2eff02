import { SchedulerManager } from '@/core/time/SchedulerManager';
import { loadPackages, releasePackages } from '@/ui/framework/view/screenPackages';
import { findView } from '@/ui/framework/view/viewRegistry';
import { HOMES } from './homes';

/** The pictures of the home that stands come first. */
const DELAY_SECONDS = 3;

/** Fetches the pictures of all homes while the player looks at the first: with them comes what most screens share. */
export function fetchHomes(): void {
  SchedulerManager.gInst().scheduleOnce(DELAY_SECONDS, () => {
    for (const { id } of HOMES) {
      const home = findView(id)?.cls;
      if (home) loadPackages(home, () => releasePackages(home));
    }
  });
}
