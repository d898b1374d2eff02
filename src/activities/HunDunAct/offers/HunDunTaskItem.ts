/*
 * Shows one task with its progress and lets the player claim its reward or go where it is done.
 */
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { goWhereAllowed } from '../../container/goWhereAllowed';
import { showTask } from '../../container/showTask';
import type * as HunDunAct from '../HunDunAct.pkg';

const { hundun_task } = UIConstEnum;

/** A task of the event. */
export class HunDunTaskItem extends component<typeof HunDunAct.HunDunTaskItem>(
  'HunDunAct',
  'HunDunTaskItem',
) {
  #row!: Row<'hdzlrw_258'>;

  override onConstruct(): void {
    // Both handlers read `#row` at the click, so an item filled again acts on its latest task.
    this.btn_lingqu.onClick(() => TaskCtrl.gInst().CS_30203(hundun_task, this.#row.ID));
    this.btn_weiwanchen.onClick(() => goWhereAllowed(this.#row.kind, this.#row.go));
  }

  setData(row: Row<'hdzlrw_258'>): void {
    this.#row = row;
    const { ID, mz: name, rwcs, reward, go: screen } = row;
    // A task without data yet counts as running with progress 0.
    const { state = TaskState.Running, progress = 0 } = TaskCtrl.gInst().getTaskData(hundun_task, ID) ?? {};
    // The last number of `rwcs` is the goal: [3, 10] gives 10.
    showTask(this, { name, progress, goal: rwcs.at(-1), state, reward, screen });
  }
}
