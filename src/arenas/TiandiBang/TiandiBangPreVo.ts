import type { Row } from '@/tables/Config';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';

type Prize = Row<'T_104'> | Row<'T_107'>;

/** A row of the preview: what a tier or a range of places brings. */
export class TiandiBangPreVo {
  statue = ClaimState.Idle;
  /** The tier, or the range. */
  index = '';
  cfg!: Prize;

  /** An empty one; a prize only lends its number as the label. */
  static create(statue = ClaimState.Idle, cfg?: Prize): TiandiBangPreVo {
    const row = new TiandiBangPreVo();
    return cfg ? Object.assign(row, { statue, index: String(cfg.id) }) : row;
  }
}
