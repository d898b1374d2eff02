import { ServerTime } from '@/core/time/ServerTime';
import { Config, type Row } from '@/tables/Config';
import type { TaskCtrl } from './TaskCtrl';

/** The passes of daily activity in `zl_010`. */
const DAILY = 2;

/** The season of the daily pass that runs today. */
export function currentSeason(): Row<'zl_010'> | undefined {
  const { openDays } = ServerTime.gInst();
  return Object.values(Config.zl_010).find(
    ({ lx, qsts, jsts }) => lx === DAILY && qsts <= openDays && openDays <= jsts,
  );
}

/** The tiers of a season's pass, the lowest first. */
export function tiersOf(season: number): Row<'rchyzl_218'>[] {
  return Object.values(Config.rchyzl_218).filter(({ qs }) => qs === season);
}

type Pass = Pick<TaskCtrl, 'historyActive' | 'receiveActive' | 'warOrderFirst' | 'buyWarOrder'>;

/** Whether the pass has something ready: a tier, or what a paid track has brought so far. */
export function isPassWaiting({
  historyActive = 0,
  receiveActive,
  warOrderFirst,
  buyWarOrder,
}: Pass): boolean {
  if (warOrderFirst && buyWarOrder && warOrderFirst.length !== buyWarOrder.length) return true;
  return tiersOf(currentSeason()?.qs ?? 0).some(
    ({ active }) => historyActive >= active && receiveActive < active,
  );
}
