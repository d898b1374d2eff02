/*
 * Fills one task row from a task: the page of its controller, its name, its reward cells and its
 * progress bar. Nothing is kept between calls, so a row reused for another task just needs another
 * call.
 */
import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** A row that is a `taskRow`. */
interface TaskRow {
  readonly c1: PageController;
  readonly txt_desc: UIText;
  readonly list_reward: UIList<GridCom>;
  readonly bar_jindu: UIBar;
}

interface Task {
  /**
   * Handed to `c1` as it stands, so these words must match the page names of the row's controller.
   */
  readonly page: 'running' | 'done' | 'claimed';
  readonly name: string;
  readonly reward: GoodsList;
  readonly goal: number;
  readonly progress: number;
}

export function showSeasonTask(row: TaskRow, { page, name, reward, goal, progress }: Task): void {
  row.c1.selectedPage = page;
  row.txt_desc.text = name;
  row.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  row.bar_jindu.max = goal;
  row.bar_jindu.value = progress;
}
