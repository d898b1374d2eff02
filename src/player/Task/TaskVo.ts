/*
 * Pairs the rows of the task tables with the player's own records and returns them in the order in
 * which the screen lists them. The type on each result tells a reader which table its cfg comes
 * from.
 */
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { compareStates } from '@/ui/widgets/items/claimState';
import { TaskState, type TaskStruct } from './Task.messages';
import { TaskCtrl } from './TaskCtrl';

export enum TaskType {
  Daily,
  Achievement,
}

/** A row of the task screen. */
export type TaskVo = { readonly task: TaskStruct } & (
  | { readonly type: TaskType.Daily; readonly cfg: Row<'rcrw_218'> }
  | { readonly type: TaskType.Achievement; readonly cfg: Row<'rccj_218'> }
);

/**
 * The sort is stable and works on a copy, so tasks of equal state keep the order of their table.
 */
const sorted = (tasks: readonly TaskVo[]) =>
  tasks.toSorted((a, b) => compareStates(a.task.state, b.task.state));

export function dailyTasks(): TaskVo[] {
  const tasks = TaskCtrl.gInst().getTaskDataByID(UIConstEnum.task);
  if (!tasks) console.warn('日常任务数据为空');
  return sorted(
    Object.values(Config.rcrw_218).flatMap((cfg) => {
      const task = tasks?.get(cfg.id);
      return task ? { type: TaskType.Daily, cfg, task } : [];
    }),
  );
}

/** Of a page, 1 to 3: of each chain what has been claimed, and the next step. */
export function achievementsOf(page: number): TaskVo[] {
  // Chains whose first unclaimed step has been met; their later steps are skipped, so the table
  // must hold each chain in order. Claimed steps stay in the list unless their hz is set.
  const begun = new Set<number>();
  const rows = Object.values(Config.rccj_218).filter(({ yqfl }) => yqfl === page);
  return sorted(
    rows.flatMap((cfg) => {
      const task = TaskCtrl.gInst().getTaskData(UIConstEnum.task_cj, cfg.id);
      if (!task || begun.has(cfg.cjlx)) return [];
      const isClaimed = task.state === TaskState.Claimed;
      if (!isClaimed) begun.add(cfg.cjlx);
      return isClaimed && cfg.hz ? [] : { type: TaskType.Achievement, cfg, task };
    }),
  );
}
