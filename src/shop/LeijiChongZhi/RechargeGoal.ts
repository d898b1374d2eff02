import type { GoodsList } from '@/tables/GoodsList';
import { PrizeState } from '@/ui/widgets/items/PrizeState';

/** A reward for a total: an amount, or a number of days. */
export interface RechargeGoal {
  readonly id: number;
  readonly total: number;
  readonly reward: GoodsList;
  readonly state: PrizeState;
}

export const isReady = ({ state }: RechargeGoal) => state === PrizeState.Ready;
