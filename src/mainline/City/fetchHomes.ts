import { loadRest } from '@/core/start/featureDownload';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Downloads } from '@/layer/assets/Downloads';
import { Pictures } from '@/layer/pictures/Pictures';
import { fetchScreen } from '@/ui/framework/view/screenPackages';
import { findView } from '@/ui/framework/view/viewRegistry';
import { fetchNextBattle } from '../ZhuxianGuaji/fetchNextBattle';
import { HOMES } from './homes';

const MOMENT_SECONDS = 0.1;
const PAUSE_SECONDS = 5;
/** One picture of each sheet with the cells and the goods that most screens show. */
const GOODS = [['cell-on'], ['items/letter'], ['item/10', 'icon']] as const;

/**
 * Once the first home stands, fetches the battle that waits there, then the screens that it stood without, and at last
 * what the other homes and most screens show.
 */
export function fetchHomes(): void {
  whenIdle(MOMENT_SECONDS, () => {
    fetchNextBattle();
    whenIdle(MOMENT_SECONDS, async () => {
      // A failure is told to who opens one of them.
      await loadRest().catch(() => {});
      whenIdle(PAUSE_SECONDS, fetchPictures);
    });
  });
}

function fetchPictures(): void {
  for (const [path, bundle] of GOODS)
    Pictures.gInst()
      .find(path, bundle)
      ?.load(() => {});
  for (const { id } of HOMES) {
    const home = findView(id)?.cls;
    if (home) fetchScreen(home);
  }
}

/** Looks again each time until nothing is on its way. */
function whenIdle(seconds: number, run: () => void): void {
  const waiting = SchedulerManager.gInst().schedule(() => {
    if (Downloads.gInst().busy) return;
    SchedulerManager.gInst().unschedule(waiting);
    run();
  }, seconds);
}
