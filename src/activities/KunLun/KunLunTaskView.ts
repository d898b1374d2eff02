/*
 * Lists the tasks of the chosen tab and marks the tabs that hold a finished one. The table decides
 * which tasks belong to the period and the tab, while TaskCtrl supplies their progress. The list
 * is drawn again on each `task_update` and each change of tab.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';
import { KunLunPanel } from './KunLunPanel';

/**
 * The values of `type` in the task rows.
 */
const [DAILY, CHALLENGE] = [1, 2];

/** Tasks of the Kunlun event, for the day and for all of it. */
@panel(UIConstEnum.kunlun_task)
export class KunLunTaskView extends component<typeof KunLun.KunLunTaskView, KunLunPanel>(
  'KunLun',
  'KunLunTaskView',
  KunLunPanel,
) {
  override onConstruct(): void {
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  override open(activity: CustomActVo): void {
    // Opening starts on the challenges, whichever tab was chosen last.
    this.tabCtrl.selectedPage = 'challenge';
    super.open(activity);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_update, this.draw, this);
  }

  #turn(): void {
    // Only a change of tab goes back to the top; an update of the tasks calls `draw` directly.
    this.list.scroll.toStart();
    this.draw();
  }

  override draw(): void {
    const store = KunLunCtrl.gInst();
    const type = this.tabCtrl.selectedPage === 'day' ? DAILY : CHALLENGE;
    const rows = DBRecord.fetchKvs('klzlrw_614', { qs: store.curQs, type });
    // Tasks that TaskCtrl has no data for are left out.
    const tasks = rows.flatMap(({ key }) => TaskCtrl.gInst().getTaskData(UIConstEnum.kunlun_task, key) ?? []);
    this.list.show(tasks, (row, task) => row.setData(task));
    // Both dots are set on every draw, since the tab out of sight may have a finished task too.
    this.challengeBtn.redImg.visible = store.hasTaskDone(CHALLENGE);
    this.dayTaskBtn.redImg.visible = store.hasTaskDone(DAILY);
  }
}
