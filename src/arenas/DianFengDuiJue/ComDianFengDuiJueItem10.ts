/*
 * Shows the prizes of a range of places, or those of the player's own place, by handing the place
 * or range and the goods to the helpers in `Ladder`.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { showOwnPrizes, showPrizes } from '../Ladder/showPrizes';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';

/** What places bring at the end of the season. */
export class ComDianFengDuiJueItem10 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem10>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem10',
) {
  setData({ pmqj, reward }: Row<'dfpm_257'>, index: number): void {
    showPrizes(this, index, pmqj, reward);
  }

  /**
   * `reward` may be missing and is passed on as it is.
   */
  showOwn(rank: number, reward?: GoodsList): void {
    showOwnPrizes(this, rank, reward);
  }
}
