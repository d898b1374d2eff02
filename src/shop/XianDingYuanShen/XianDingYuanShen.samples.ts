import type { Samples } from '@test/samples';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { XianDingYuanShen } = UIConstEnum;

/** One task is claimed, the next one waits, and the third is on its way. */
function drawSome(): void {
  const taskList = [
    { id: 1, state: TaskState.Claimed, progress: 10 },
    { id: 2, state: TaskState.Done, progress: 30 },
    { id: 3, state: TaskState.Running, progress: 36 },
  ];
  TaskCtrl.gInst().SC_30200({ sysId: XianDingYuanShen, taskList });
}

export default {
  XianDingYuanShenView: { prepare: drawSome, id: XianDingYuanShen },
} satisfies Samples;
