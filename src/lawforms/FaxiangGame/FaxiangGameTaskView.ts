/*
 * Lists the tasks of the chosen tab and marks the tabs that have something to claim. Opening, a
 * click on a tab and the task event all end in refresh, which reads the tasks anew through tasksOn
 * and keeps no copy of them. The selected index of the tab list is the only state it relies on.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { compareStates } from '@/ui/widgets/items/claimState';
import type * as Faxiang from './Faxiang.pkg';

const TABS = ['每日任务', '累计任务'];
const { faxiang_game_task } = UIConstEnum;

/** Tasks of the score game. */
@OrvaneViewReg(faxiang_game_task, LayerType.tipsLayer)
export class FaxiangGameTaskView extends component<typeof Faxiang.FaxiangGameTaskView>(
  'Faxiang',
  'FaxiangGameTaskView',
) {
  override onConstruct(): void {
    fillTabs(this, TABS, (tab, title) => {
      tab.title = title;
    });
    this.tabList.on(UIEvent.CLICK_ITEM, this.refresh, this);
  }

  open(): void {
    // Every opening starts on the first tab; the index is set before the refresh that reads it.
    this.tabList.selectedIndex = 0;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_game_task, this.refresh, this);
  }

  refresh(): void {
    const shown = tasksOn(this.tabList.selectedIndex).toSorted((a, b) =>
      compareStates(a.task.state, b.task.state),
    );
    this.list_target.show(shown, (row, task) => row.setData(task));
    // All tabs are checked, not just the open one, so that a finished task on the other tab is
    // noticed too.
    for (const index of TABS.keys()) {
      const tab = this.tabList.rowAt(index);
      if (tab) tab.redImg.visible = tasksOn(index).some(({ task }) => task.state === TaskState.Done);
    }
  }
}

function tasksOn(tab: number) {
  // Tabs count from 0 on screen but from 1 in the table: index 0 fetches the rows with tab 1.
  return DBRecord.fetchKvs('slrw_618', { tab: tab + 1 }).flatMap((cfg) => {
    const task = TaskCtrl.gInst().getTaskData(faxiang_game_task, cfg.key);
    // The empty array makes flatMap drop rows for which no task is known, so callers can rely on
    // task being there.
    return task ? { cfg, task } : [];
  });
}
