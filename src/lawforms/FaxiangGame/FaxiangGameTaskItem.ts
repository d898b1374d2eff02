/*
 * Draws one task from its table row together with its live state, and wires the claim button to
 * it. The task screen fills the rows again on each refresh, so everything that depends on the task
 * is set in setData, and only the way back is set once.
 */
import { component } from '@/layer/layout/component';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Faxiang from './Faxiang.pkg';

const { faxiang_game_task } = UIConstEnum;

/** A task of the score game. One that is still to do leads back to the game. */
export class FaxiangGameTaskItem extends component<typeof Faxiang.FaxiangGameTaskItem>(
  'Faxiang',
  'FaxiangGameTaskItem',
) {
  override onConstruct(): void {
    this.goBtn.onClick(() => ViewMgr.close(faxiang_game_task));
  }

  setData({ cfg, task }: { readonly cfg: Row<'slrw_618'>; readonly task: TaskStruct }): void {
    const { id, state, progress } = task;
    this.titleLb.text = cfg.name;
    this.list.show(CommonUtils.makeItemListArr(cfg.rewards), (cell, item) => cell.setData(item));
    this.c1.selectedIndex = state;
    // The first entry of cs is the target; a row without one gets a maximum of 0.
    this.bar.max = cfg.cs[0] ?? 0;
    this.bar.value = progress;
    this.getBtn.checkNotice = state === TaskState.Done;
    // Set with each fill, because the handler holds the id of the task shown now.
    this.getBtn.onClick(() => TaskCtrl.gInst().CS_30203(faxiang_game_task, id));
  }
}
