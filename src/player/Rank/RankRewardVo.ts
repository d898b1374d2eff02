import type { PlayerBaseStrut } from '@/protocol/structs';
import type { Row } from '@/tables/Tables';

export enum GoalState {
  Open,
  Claimable,
  Claimed,
}

/** A goal of a board, with whoever reached it first. */
export class RankRewardVo {
  playData: PlayerBaseStrut | null = null;
  time = 0;

  constructor(
    readonly statue: GoalState,
    readonly cfg: Row<'p_103'>,
  ) {}
}
