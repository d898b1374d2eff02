/*
 * Passes the prizes on to the ladder's shared display: for a table row its range of places and
 * goods, for the player the own rank with a reward that may be missing.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { showOwnPrizes, showPrizes } from '../Ladder/showPrizes';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

/** What places bring at the end of the season. */
export class ComWenDingSanJieItem7 extends component<typeof WenDingSanJie.ComWenDingSanJieItem7>(
  'WenDingSanJie',
  'ComWenDingSanJieItem7',
) {
  setData({ pmqj, reward_c }: Row<'wdsjpm_254'>, index: number): void {
    showPrizes(this, index, pmqj, reward_c);
  }

  showOwn(rank: number, reward?: GoodsList): void {
    showOwnPrizes(this, rank, reward);
  }
}
