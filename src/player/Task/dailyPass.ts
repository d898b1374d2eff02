import { ServerTime } from '@/core/time/ServerTime';
import { Config, type Row } from '@/tables/Config';
import { ConfigHelp } from '@/tables/ConfigHelp';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { makeItemListArr } from '@/ui/widgets/common/itemLists';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import type { TaskCtrl } from './TaskCtrl';

/** The season of the daily pass that runs today. */
export function currentSeason(): Row<'zl_010'> | undefined {
  return passOn(ServerTime.gInst().openDays, PassKind.DailyTasks, ConfigHelp.fetchKvs(Config.zl_010));
}

/** The tiers of a season's pass, the lowest first. */
export function tiersOf(season: number): Row<'rchyzl_218'>[] {
  return ConfigHelp.fetchKvs(Config.rchyzl_218, { qs: season });
}

type Pass = Pick<
  TaskCtrl,
  'historyActive' | 'receiveActive' | 'rewardFree' | 'warOrderFirst' | 'buyWarOrder'
>;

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

/** What a season's pass shows, tier by tier. */
export function passTiers(season: number, pass: Pass): PassTier[] {
  const isBought = Boolean(pass.buyWarOrder?.includes(season));
  return tiersOf(season).map(({ active, award, award2 }) => ({
    free: makeItemListArr(award)[0],
    st_Free: freeState(active, pass),
    num: String(active),
    awards: makeItemListArr(award2),
    st_awards: isBought ? paidState(season, active, pass) : ClaimState.Idle,
    isBuy: !isBought,
  }));
}

function freeState(active: number, { historyActive = 0, receiveActive, rewardFree }: Pass): ClaimState {
  if (receiveActive && receiveActive >= active) return ClaimState.Taken;
  if (historyActive < active) return ClaimState.Idle;
  return rewardFree === 1 && !historyActive ? ClaimState.Taken : ClaimState.Ready;
}

/** A track that has just been bought still owes what the free one has passed. */
function paidState(season: number, active: number, pass: Pass): ClaimState {
  if (pass.warOrderFirst?.includes(season)) return freeState(active, pass);
  const { historyActive = 0, receiveActive } = pass;
  return claimState(false, historyActive >= active && historyActive >= receiveActive);
}
