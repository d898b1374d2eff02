import type { PlayerBaseStrut } from '@/protocol/structs';
import type { Row } from '@/tables/Tables';
import type { RankStruct } from './Rank.messages';

/** A board, with whoever leads it. */
export class RankItemVo {
  readonly type: number;
  readonly player: PlayerBaseStrut | null;
  /** Since when he leads. */
  readonly time: number;

  constructor(
    readonly cfg: Row<'pxb_102'>,
    leader?: RankStruct,
  ) {
    this.type = cfg.key;
    this.player = leader?.playerInfo ?? null;
    this.time = leader?.time ?? 0;
  }
}
