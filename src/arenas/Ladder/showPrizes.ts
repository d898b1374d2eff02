import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { type PlaceMark, showPlace } from './showPlace';

/** A row that has the parts `prizes`. */
interface PrizeRow extends PlaceMark {
  readonly own: PageController;
  readonly list_cfg: UIList<GridCom>;
}

const WITH_MEDAL = 2;
const FAR = Number.POSITIVE_INFINITY;

/** What a range of places brings, by its position in the list. */
export function showPrizes(
  row: PrizeRow,
  index: number,
  places: readonly [first: number, last: number],
  reward: GoodsList,
): void {
  showPlace(row, index < WITH_MEDAL ? index + 1 : FAR, places.join('-'));
  showGoods(row, reward);
}

/** What the player's own place brings. */
export function showOwnPrizes(row: PrizeRow, rank: number, reward: GoodsList = []): void {
  row.own.selectedPage = 'yes';
  showPlace(row, rank);
  showGoods(row, reward);
}

function showGoods({ list_cfg }: PrizeRow, reward: GoodsList): void {
  list_cfg.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
}
