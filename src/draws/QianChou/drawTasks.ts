import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Row } from '@/tables/Tables';

/** As the rows of tasks show it, those that can be claimed first. */
export enum DrawTaskState {
  Done,
  Running,
  Claimed,
}

export interface DrawTask {
  readonly cfg: Row<'swqc_249'> | Row<'fyqc_252'>;
  readonly goal: number;
  readonly progress: number;
  readonly state: DrawTaskState;
}

const STATES: Readonly<Record<number, DrawTaskState>> = {
  [TaskState.Done]: DrawTaskState.Done,
  [TaskState.Claimed]: DrawTaskState.Claimed,
};

/** A task as the player stands with it. */
export function drawTask(system: number, cfg: DrawTask['cfg'], goal = 0): DrawTask {
  const task = TaskCtrl.gInst().getTaskData(system, cfg.id);
  const state = STATES[task?.state ?? TaskState.Running] ?? DrawTaskState.Running;
  return { cfg, goal, state, progress: task?.progress ?? 0 };
}
