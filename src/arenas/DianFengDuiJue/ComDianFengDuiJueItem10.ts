import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showPlace } from '../Ladder/showPlace';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';

const WITH_MEDAL = 2;
const FAR = Number.POSITIVE_INFINITY;

/** What places bring at the end of the season. */
export class ComDianFengDuiJueItem10 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem10>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem10',
) {
  setData({ pmqj, reward }: Row<'dfpm_257'>, index: number): void {
    this.#show(index < WITH_MEDAL ? index + 1 : FAR, reward, pmqj.join('-'));
  }

  showOwn(rank: number, reward: GoodsList = []): void {
    this.own.selectedPage = 'yes';
    this.#show(rank, reward);
  }

  #show(rank: number, reward: GoodsList, place?: string): void {
    showPlace(this, rank, place);
    this.list_cfg.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
