import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type { FloorGift } from './SiXiangTaVo';

const GOALS = 10;

/** Of a long list only what can be claimed and the next ten goals. */
export function shownGifts(gifts: readonly FloorGift[]): readonly FloorGift[] {
  const goals = gifts.filter(({ state }) => state === PrizeState.Open);
  if (goals.length < GOALS) return gifts;
  return [...gifts.filter(({ state }) => state === PrizeState.Ready), ...goals.slice(0, GOALS)];
}
