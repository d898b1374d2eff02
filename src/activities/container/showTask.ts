/*
 * Fills a row for a task by way of `showGoal`, adding the progress to the text and the button that
 * leads to where the task is done.
 */
import type { TaskState } from '@/player/Task/Task.messages';
import type { GoodsList } from '@/tables/GoodsList';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { placeOfState } from '@/ui/widgets/items/claimState';
import { type GoalRow, showGoal } from './showGoal';

interface TaskRow extends GoalRow {
  readonly btn_weiwanchen: ComBtn1;
}

interface Task {
  readonly name: string;
  readonly progress: number;
  readonly goal: number | undefined;
  readonly state: TaskState;
  readonly reward: GoodsList;
  /** Where it is done; 0 for nowhere. */
  readonly screen: number;
}

export function showTask(row: TaskRow, { name, progress, goal, state, reward, screen }: Task): void {
  // Progress 3 of 5 reads "(3/5)" after the name, with the 3 in green.
  const text = `${name}(${HtmlUtil.font(progress, ColorUtil.GREEN)}/${goal})`;
  // A task's state is numbered differently from the pages of the row, so it is translated first.
  showGoal(row, text, placeOfState(state), reward);
  // Screen 0 leads nowhere, so the button is greyed.
  row.btn_weiwanchen.greyed = !screen;
}
