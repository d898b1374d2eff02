/*
 * Shows the rewards of a bracket of the ranking, or those of the player's own place. Both ways end
 * in #showRewards, which turns the goods into cells.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as PengLaiGe from './PengLaiGe.pkg';

/** The brackets behind them hold several places. */
const WITH_MEDAL = 2;
const BRACKET = Number.POSITIVE_INFINITY;

/** What places of the ranking bring. */
export class ComPengLaiGeItem2 extends component<typeof PengLaiGe.ComPengLaiGeItem2>(
  'PengLaiGe',
  'ComPengLaiGeItem2',
) {
  setData({ pm, reward }: Row<'plgph_263'>, number: number): void {
    // Number 2 is passed as place 2, but 3 becomes infinity, with the joined range as its text: a
    // pm of 4 and 10 reads 4-10.
    showPlace(this, number <= WITH_MEDAL ? number : BRACKET, pm.join('-'));
    this.#showRewards(reward);
  }

  /**
   * The default covers only a missing reward, which gives an empty list.
   */
  showOwn(place: number, reward: GoodsList = []): void {
    this.own.selectedPage = 'yes';
    showPlace(this, place);
    this.#showRewards(reward);
  }

  #showRewards(reward: GoodsList): void {
    this.list_cfg.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
