import { ClaimState } from './GridComStatue';
import { PrizeState } from './PrizeState';

/** What can be claimed comes first, what has been claimed last. Tasks number their states alike. */
const PLACES: Readonly<Record<number, PrizeState>> = {
  [ClaimState.Ready]: PrizeState.Ready,
  [ClaimState.Idle]: PrizeState.Open,
  [ClaimState.Taken]: PrizeState.Taken,
};

/** What was taken stays so, even if it is out of reach by now. */
export function claimState(isTaken: boolean, isReached: boolean): ClaimState {
  if (isTaken) return ClaimState.Taken;
  return isReached ? ClaimState.Ready : ClaimState.Idle;
}

export function placeOfState(state: number): PrizeState {
  return PLACES[state] ?? PrizeState.Ready;
}

export function compareStates(a: number, b: number): number {
  return placeOfState(a) - placeOfState(b);
}
