import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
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

export function drawTaskState({ state = TaskState.Running }: Partial<TaskStruct>): DrawTaskState {
  return STATES[state] ?? DrawTaskState.Running;
}
