import type { Row } from '@/tables/Tables';

/** What a day brings from a floor on; `statue` is 1 for the tier that the player has reached. */
export class DemonTowerDayRewardVo {
  statue = 0;
  id = 0;
  cengshu = 0;
  award: Row<'jcmeiri_213'>['award'] = [];

  static create(statue: number, row?: Row<'jcmeiri_213'>): DemonTowerDayRewardVo {
    const vo = new DemonTowerDayRewardVo();
    if (!row) return vo;
    const { id, cengshu, award } = row;
    return Object.assign(vo, { statue, id, cengshu, award });
  }
}
