import type { Row } from '@/tables/Tables';

/** What clearing a floor brings once, and how far the player is with it. */
export enum NodeState {
  Claimed,
  Ahead,
  Claimable,
}

export class DemonTowerRewardVo {
  statue = NodeState.Ahead;
  id = 0;
  cengshu = 0;
  award: Row<'jcmb_213'>['award'] = [];

  static create(statue: NodeState, row?: Row<'jcmb_213'>): DemonTowerRewardVo {
    const vo = new DemonTowerRewardVo();
    if (!row) return vo;
    const { id, cengshu, award } = row;
    return Object.assign(vo, { statue, id, cengshu, award });
  }
}
