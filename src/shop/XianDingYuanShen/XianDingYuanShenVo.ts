/*
 * Joins the table's tasks with the progress that the task controller holds. Nothing is kept here,
 * so each call sees the latest state.
 */
import { Singleton } from '@/layer/run';
import { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { placeOfState } from '@/ui/widgets/items/claimState';
import type { PrizeState } from '@/ui/widgets/items/PrizeState';

/** A task, and where it stands. */
export type SpiritTask = Row<'xdys_248'> & { readonly state: PrizeState };

/** The tasks of the limited spirit. */
export class XianDingYuanShenVo extends Singleton {
  getTaskById(id: number): TaskStruct {
    // A task without data yet gets a default one, so callers needn't handle a missing value.
    return TaskCtrl.gInst().getTaskData(UIConstEnum.XianDingYuanShen, id) ?? TaskStruct.create();
  }

  getXianDingYuanShenItemState(id: number): PrizeState {
    return placeOfState(this.getTaskById(id).state);
  }

  getXianDingYuanShenArr(): SpiritTask[] {
    return Object.values(Config.xdys_248).map((task) => {
      // A copy, so the state never gets into the table's own row.
      return { ...task, state: this.getXianDingYuanShenItemState(task.ID) };
    });
  }
}
