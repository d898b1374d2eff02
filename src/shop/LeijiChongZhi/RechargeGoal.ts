import type { GoodsList } from '@/tables/GoodsList';

/** In the order in which they are listed. */
export enum GoalState {
  Ready,
  Open,
  Claimed,
}

/** A reward for a total: an amount, or a number of days. */
export interface RechargeGoal {
  readonly id: number;
  readonly total: number;
  readonly reward: GoodsList;
  readonly state: GoalState;
}

export function goalState(total: number, needed: number, isClaimed: boolean): GoalState {
  if (total < needed) return GoalState.Open;
  return isClaimed ? GoalState.Claimed : GoalState.Ready;
}

export const isReady = ({ state }: RechargeGoal) => state === GoalState.Ready;
