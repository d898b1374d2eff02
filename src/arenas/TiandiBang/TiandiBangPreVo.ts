import type { Row } from '@/tables/Config';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';

type Prize = Row<'T_104'> | Row<'T_107'>;

/** A row of the preview: what a tier or a range of places brings. */
export class TiandiBangPreVo {
  constructor(
    readonly cfg: Prize,
    /** The tier, or the range. */
    readonly index: string,
    readonly statue = ClaimState.Idle,
  ) {}
}
