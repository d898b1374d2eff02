import { TaskState, TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** How far the player has come with a task of the guild. */
export function recordOf(id: number): TaskStruct {
  const known = TaskCtrl.gInst().getTaskData(UIConstEnum.zongzu_huoyue, id);
  return known ?? TaskStruct.create({ id, state: TaskState.Running });
}
