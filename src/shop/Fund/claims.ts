/*
 * Works out from the role's level, the server's time and the fund data in FundCtrl whether a
 * reward is taken, ready or idle. Growth rewards open by level and daily ones by day; both end in
 * `stateOf`.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ServerTime } from '@/core/time/ServerTime';
import type { Row } from '@/tables/Config';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { FundCtrl } from './FundCtrl';
import { FundType } from './FundType';
import { dayOf } from './term';

type Level = Row<'czjj_239'>;
type Day = Row<'czhhjj_238'>;

export function isReached({ wjdj }: Level): boolean {
  return (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) >= wjdj;
}

export function freeState(row: Level): ClaimState {
  return stateOf(row.id, FundCtrl.gInst().FundMap.get(FundType.grow)?.freeList, isReached(row));
}

export function paidState(row: Level): ClaimState {
  if (!FundCtrl.gInst().checkIsBuy(FundType.grow, row.js)) return ClaimState.Idle;
  return stateOf(row.id, FundCtrl.gInst().FundMap.get(FundType.grow)?.buyList, isReached(row));
}

export function isAnyReady(row: Level): boolean {
  return freeState(row) === ClaimState.Ready || paidState(row) === ClaimState.Ready;
}

/**
 * A fund without a start time counts as starting now, so day 1 alone has come. Started 1.5 days
 * ago, `dayOf` gives ceil(1.5) = 2, and the rows with dlts 1 and 2 have come.
 */
export function hasCome({ jjlx, dlts }: Day): boolean {
  const { serverTime } = ServerTime.gInst();
  return dayOf(FundCtrl.gInst().FundMap.get(jjlx)?.startTime ?? serverTime, serverTime) >= dlts;
}

export function dayState(row: Day): ClaimState {
  if (!FundCtrl.gInst().checkIsBuy(row.jjlx)) return ClaimState.Idle;
  return stateOf(row.id, FundCtrl.gInst().FundMap.get(row.jjlx)?.buyList, hasCome(row));
}

/**
 * Claimed wins over open, and a missing list means that nothing is claimed yet.
 */
function stateOf(id: number, claimed: readonly number[] = [], isOpen: boolean): ClaimState {
  if (claimed.includes(id)) return ClaimState.Taken;
  return isOpen ? ClaimState.Ready : ClaimState.Idle;
}
