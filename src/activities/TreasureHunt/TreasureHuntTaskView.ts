/*
 * Lists the hunt's tasks by joining the table rows of the current qs with the progress that
 * TaskCtrl holds, and draws them again on task_update. Opening depends on the hunt's own end time.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { compareStates } from '@/ui/widgets/items/claimState';
import { isStillOn } from '../container/isStillOn';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';
import { TreasureHuntPanel } from './TreasureHuntPanel';

const { treasure_task } = UIConstEnum;

/** Tasks of the day that bring hammers. */
@panel(UIConstEnum.treasure_task)
export class TreasureHuntTaskView extends component<
  typeof TreasureHunt.TreasureHuntTaskView,
  TreasureHuntPanel
>('TreasureHunt', 'TreasureHuntTaskView', TreasureHuntPanel) {
  /**
   * When isStillOn says no, super.open is not reached and the panel does not get its activity.
   */
  override open(activity: CustomActVo): void {
    if (isStillOn(TreasureHuntCtrl.gInst().endTime)) super.open(activity);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_update, this.draw, this);
  }

  override draw(): void {
    const rows = DBRecord.fetchKvs('lytbmrrw_617', { qs: TreasureHuntCtrl.gInst().qs });
    // A row for which TaskCtrl has no data becomes an empty array, which flatMap drops: five rows
    // with data for three give three tasks.
    const tasks = rows
      .flatMap(({ key }) => TaskCtrl.gInst().getTaskData(treasure_task, key) ?? [])
      .sort((a, b) => compareStates(a.state, b.state));
    this.list.show(tasks, (row, task) => row.setData(task));
  }
}
