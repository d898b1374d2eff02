/*
 * Shows a finished achievement with its rewards for a few seconds, then closes itself. Opening
 * fills the tip from the achievement's row and starts a timer. Both the timer and the button leave
 * through the view manager, and closing cancels the timer.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Task from './Task.pkg';

const SECONDS = 3;

/** Tells in passing of an achievement. */
@OrvaneViewReg(UIConstEnum.taskCjTipsView, LayerType.floaterLayer)
export class TaskCjTipsView extends component<typeof Task.TaskCjTipsView>('Task', 'TaskCjTipsView') {
  #closing: ScheduleEntry | undefined;

  static checkOpen(id: number): boolean {
    // Only numbers with a row pass, since `open` reads that row.
    return id in Config.rccj_218;
  }

  override onConstruct(): void {
    this.goBtn.onClick(() => {
      ViewMgr.open(UIConstEnum.task_cj);
      this.#leave();
    });
  }

  open(id: number): void {
    const { cjms, reward } = rowIn(Config.rccj_218, id);
    this.contentLb.text = cjms;
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.#closing = SchedulerManager.gInst().scheduleOnce(SECONDS, () => this.#leave());
  }

  close(): void {
    // Without this, the timer of a tip left early by its button could close the next one too soon.
    SchedulerManager.gInst().unschedule(this.#closing);
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.taskCjTipsView);
  }
}
