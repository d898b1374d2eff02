import { loadRest } from '@/core/start/featureDownload';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Downloads } from '@/layer/assets/Downloads';
import { Pictures } from '@/layer/pictures/Pictures';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { fetchScreen } from '@/ui/framework/view/screenPackages';
import { findView } from '@/ui/framework/view/viewRegistry';
import { fetchNextBattle } from '../ZhuxianGuaji/fetchNextBattle';
import { HOMES } from './homes';

const MOMENT_SECONDS = 0.1;
const PAUSE_SECONDS = 5;
/** One picture of each sheet with the cells and the goods that most screens show. */
const GOODS = [['cell-on'], ['items/letter'], ['item/10', 'icon']] as const;

/** What the battle that waits there mostly ends with. */
const VICTORY = [{ id: UIConstEnum.MainLineChalReward }, { id: UIConstEnum.MainLineChalSpecificReward }];

/**
 * Once the first home stands, fetches the battle that waits there and its result, then the screens that it stood
 * without, and at last what the other homes and most screens show.
 */
export async function fetchHomes(): Promise<void> {
  await idle(MOMENT_SECONDS);
  fetchNextBattle();
  await idle(MOMENT_SECONDS);
  fetchScreens(VICTORY);
  await idle(MOMENT_SECONDS);
  // A failure is told to who opens one of them.
  await loadRest().catch(() => {});
  await idle(PAUSE_SECONDS);
  for (const [path, bundle] of GOODS)
    Pictures.gInst()
      .find(path, bundle)
      ?.load(() => {});
  fetchScreens(HOMES);
}

function fetchScreens(screens: readonly { readonly id: number }[]): void {
  for (const { id } of screens) {
    const screen = findView(id)?.cls;
    if (screen) fetchScreen(screen);
  }
}

/** Looks again each time until nothing is on its way. */
function idle(seconds: number): Promise<void> {
  return new Promise((goOn) => {
    const waiting = SchedulerManager.gInst().schedule(() => {
      if (Downloads.gInst().busy) return;
      SchedulerManager.gInst().unschedule(waiting);
      goOn();
    }, seconds);
  });
}
