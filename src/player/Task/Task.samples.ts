/*
 * Prepares the task screens for samples by handing made-up messages straight to the handlers of
 * `TaskCtrl`, which fills its state as real ones would.
 */
import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_20300, SC_20304, SC_30200, TaskState } from './Task.messages';
import { TaskCtrl } from './TaskCtrl';

/** Some are done, one is claimed. */
function playADay(): void {
  const { Done, Running, Claimed } = TaskState;
  const states = [Done, Done, Running, Running, Claimed, Running, Done, Running];
  const taskList = states.map((state, index) => {
    const goal = Config.rcrw_218[index + 1]?.rwcs.at(-1) ?? 0;
    // Running is 0 and so falsy: it gets half the goal, rounded down, such as 1 of 3.
    return { id: index + 1, state, progress: state ? goal : goal >> 1 };
  });
  TaskCtrl.gInst().SC_30200(SC_30200.create({ sysId: UIConstEnum.task, taskList }));
  TaskCtrl.gInst().SC_20304(SC_20304.create({ active: 85, historyActive: 85 }));
}

/** Of seven tiers that are reached, five are claimed. */
function enjoyThePass(): void {
  // Tiers are 120 points apart: 860 passes the seventh at 840, and 600 is the fifth.
  TaskCtrl.gInst().SC_20300(SC_20300.create({ active: 85, historyActive: 860, receiveActive: 600 }));
}

export default {
  TaskView: { prepare: playADay, id: UIConstEnum.task },
  'TaskView.achievements': { id: UIConstEnum.task_cj },
  TaskZlView: { prepare: enjoyThePass, id: UIConstEnum.task_zl },
  TaskCjTipsView: { id: UIConstEnum.taskCjTipsView, data: 301 },
} satisfies Samples;
