import { PrizeState } from './PrizeState';

const GOALS = 10;

/** Of a long list only what can be claimed and the next ten goals. */
export function shownPrizes<Prize extends { readonly state: PrizeState }>(
  prizes: readonly Prize[],
): readonly Prize[] {
  const goals = prizes.filter(({ state }) => state === PrizeState.Open);
  if (goals.length < GOALS) return prizes;
  return [...prizes.filter(({ state }) => state === PrizeState.Ready), ...goals.slice(0, GOALS)];
}
