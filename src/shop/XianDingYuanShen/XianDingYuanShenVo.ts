import { Singleton } from '@/layer/run';
import { TaskState, TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { GoalState } from '../LeijiChongZhi/RechargeGoal';

const STATES: Readonly<Record<number, GoalState>> = {
  [TaskState.Done]: GoalState.Ready,
  [TaskState.Claimed]: GoalState.Claimed,
};

/** A task, and where it stands. */
export type SpiritTask = Row<'xdys_248'> & { readonly state: GoalState };

/** The tasks of the limited spirit. */
export class XianDingYuanShenVo extends Singleton {
  getTaskById(id: number): TaskStruct {
    return TaskCtrl.gInst().getTaskData(UIConstEnum.XianDingYuanShen, id) ?? TaskStruct.create();
  }

  getXianDingYuanShenItemState(id: number): GoalState {
    return STATES[this.getTaskById(id).state] ?? GoalState.Open;
  }

  getXianDingYuanShenArr(): SpiritTask[] {
    return Object.values(Config.xdys_248).map((task) => {
      return { ...task, state: this.getXianDingYuanShenItemState(task.ID) };
    });
  }
}
