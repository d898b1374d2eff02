/*
 * Shows one task by joining the server's progress and state with the name, goal and reward from
 * the table. The id kept by setData ties the two buttons to the task on show.
 */
import { component } from '@/layer/layout/component';
import type { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { goWhereAllowed } from '../container/goWhereAllowed';
import { showTask } from '../container/showTask';
import type * as TreasureHunt from './TreasureHunt.pkg';

/** A task of the hunt. */
export class TreasureHuntTaskItem extends component<typeof TreasureHunt.TreasureHuntTaskItem>(
  'TreasureHunt',
  'TreasureHuntTaskItem',
) {
  #id = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => TaskCtrl.gInst().CS_30203(UIConstEnum.treasure_task, this.#id));
    this.btn_weiwanchen.onClick(() => {
      // The row is looked up at the click, by the id that setData stored last, so the button
      // follows a row that is given another task.
      const { type1, open } = rowIn(Config.lytbmrrw_617, this.#id);
      goWhereAllowed(type1, open);
    });
  }

  setData({ id, progress, state }: TaskStruct): void {
    const { name, cs, reward, open: screen } = rowIn(Config.lytbmrrw_617, id);
    this.#id = id;
    showTask(this, { name, progress, goal: cs[0], state, reward, screen });
  }
}
