/*
 * Fills a row of a club task from its table row and the player's progress. The progress is looked
 * up by id under the club's system; a task that has no data yet is shown as running with progress
 * 0.
 */
import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/**
 * Describes just the parts that are filled here, so a component of any class that has them can be
 * passed as the row.
 */
interface TaskRow {
  readonly c1: PageController;
  readonly flagLb: UIText;
  readonly desLb: UIText;
  readonly rewardList: UIList<GridCom>;
  readonly getBtn: ComBtn0;
}

interface ClubTask {
  readonly id: number;
  readonly nr: string;
  readonly cs: number;
  readonly cz: number;
}

const [REACHED, OPEN] = [ColorUtil.GREEN, ColorUtil.TEXT];

export const taskOf = (id: number) => TaskCtrl.gInst().getTaskData(UIConstEnum.game_club, id);

export function showClubTask(row: TaskRow, { id, nr, cs, cz }: ClubTask, reward: GoodsList): void {
  const { state = TaskState.Running, progress = 0 } = taskOf(id) ?? {};
  // The state serves directly as page index, so the pages of c1 must follow the values of
  // TaskState.
  row.c1.selectedIndex = state;
  row.flagLb.text = cz ? '每日' : '永久';
  // With progress 2 and cs 3 it ends in 2/3, the 2 in the plain colour; from 3 on the number turns
  // green. Progress above the goal is not capped.
  row.desLb.text = `${nr}（${HtmlUtil.font(progress, progress >= cs ? REACHED : OPEN)}/${cs}）`;
  row.getBtn.checkNotice = state === TaskState.Done;
  row.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
}
