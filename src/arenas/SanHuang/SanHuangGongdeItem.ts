/*
 * Fills one row of the table of merit levels and marks the one that the player has reached.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as SanHuang from './SanHuang.pkg';

/** A merit level. */
export class SanHuangGongdeItem extends component<typeof SanHuang.SanHuangGongdeItem>(
  'SanHuang',
  'SanHuangGongdeItem',
) {
  setData({ dj, gd, reward }: Row<'shwdgdb_604'>, isOwn: boolean): void {
    this.own.selectedPage = isOwn ? 'yes' : 'no';
    this.indexLb.text = dj;
    this.numLb.text = gd;
    // The table holds hundredths of a percent: 1500 shows as 15%.
    this.shouyiLb.text = `${reward / 100}%`;
  }
}
