/*
 * Fills a row for one goal: its text, its state, its rewards and the button to claim them.
 */
import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import type { GoodsList } from '@/tables/GoodsList';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';

/** A `goalRow`. */
export interface GoalRow {
  /**
   * Its pages must stand in the order of `PrizeState`, whose number is used as the index.
   */
  readonly c1: PageController;
  readonly txt_desc: UIText;
  readonly list_reward: UIList<GridCom>;
  readonly btn_lingqu: ComBtn0;
}

/** The text may have markup. */
export function showGoal(row: GoalRow, text: string, state: PrizeState, reward: GoodsList): void {
  row.txt_desc.text = text;
  row.c1.selectedIndex = state;
  row.btn_lingqu.checkNotice = true;
  // The table's form of a reward is first turned into items, one for each cell.
  row.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
}
