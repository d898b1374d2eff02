/*
 * Shows a task of a draw event with its progress, and lets the player claim its draws or go to the
 * screen where it is done. `setData` has to run before a tap, since the handlers read the task and
 * the event it stores.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { DrawEvent } from './drawEvents';
import { type DrawTask, DrawTaskState } from './drawTasks';
import type * as FiveQianChou from './FiveQianChou.pkg';

/** A task, and the draws that it brings. */
export class ComFiveQianChouItem3 extends component<typeof FiveQianChou.ComFiveQianChouItem3>(
  'FiveQianChou',
  'ComFiveQianChouItem3',
) {
  #task!: DrawTask;
  #event!: DrawEvent;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => this.#event.claimTask(this.#task.cfg.id));
    this.btn_weiwanchen.onClick(this.#go, this);
  }

  setData(task: DrawTask, event: DrawEvent): void {
    this.#task = task;
    this.#event = event;
    const { cfg, goal, progress, state } = task;
    this.c1.selectedIndex = state;
    this.txt_biaoti.text = cfg.ms;
    this.txt_desc.text = StringUtil.format1('抽卡次数+%s', cfg.ck);
    this.btn_lingqu.checkNotice = state === DrawTaskState.Done;
    // A task without a goal gets a bar of 1, empty until it is claimed and then full.
    this.bar_jindu.max = goal || 1;
    this.bar_jindu.value = goal ? progress : Number(state === DrawTaskState.Claimed);
  }

  #go(): void {
    const { tz } = this.#task.cfg;
    if (!FuncOpenCtrl.gInst().isOpen(tz, true)) return;
    // The rite screen belongs to a clan: without one the player gets a tip, and the open screens
    // stay.
    if (tz === UIConstEnum.zongzu_jisi && !RoleCtrl.gInst().getRoleInfo()?.unionId) {
      ViewMgr.gInst().showTips('请先加入宗族');
      return;
    }
    ViewMgr.open(tz);
    // The task list and the event's own screen close only once the target has been opened.
    ViewMgr.close(this.#event.screens.tasks);
    ViewMgr.close(this.#event.id);
  }
}
