import type { PlayerBaseStrut } from '@/protocol/structs';
import type { Row } from '@/tables/Tables';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';

/** A goal of a board, with whoever reached it first. */
export class RankRewardVo {
  playData: PlayerBaseStrut | null = null;
  time = 0;

  constructor(
    readonly statue: ClaimState,
    readonly cfg: Row<'p_103'>,
  ) {}
}
