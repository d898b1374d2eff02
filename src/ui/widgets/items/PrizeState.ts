/** How a reward that comes once stands, in the order in which such rewards are listed. */
export enum PrizeState {
  Ready,
  Open,
  Taken,
}

export function prizeState(isTaken: boolean, isReached: boolean): PrizeState {
  if (!isReached) return PrizeState.Open;
  return isTaken ? PrizeState.Taken : PrizeState.Ready;
}
