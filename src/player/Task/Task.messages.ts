import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export enum TaskState {
  Running,
  Done,
  Claimed,
}

export const TaskStruct = message('TaskStruct', { id: int(1), state: int(2), progress: int(3) });
export type TaskStruct = Of<typeof TaskStruct>;

/** When a season of the pass ends. */
export const orderTimeStruct = message('orderTimeStruct', { orderId: int(1), durTime: int(2) });

/** Today's activity, and the pass that it fills. */
export const SC_20300 = message('SC_20300', {
  active: int(1),
  /** Since the season began. */
  historyActive: int(2),
  /** The seasons whose paid track is bought, and those whose backlog has been claimed. */
  buyWarOrder: repeated(3, int),
  warOrderFirst: repeated(4, int),
  /** Up to here the pass's rewards are claimed; 1 when the one for nothing is. */
  receiveActive: int(5),
  rewardFree: int(6),
  dueTime: repeated(7, orderTimeStruct),
});

/** Claims a daily task; 0 for all of them. */
export const CS_20303 = message('CS_20303', { taskId: int(1) });

export const SC_20304 = message('SC_20304', { active: int(1), historyActive: int(2) });

/** The daily chest has been opened. */
export const SC_20306 = message('SC_20306', { active: int(1) });

/** Rewards of the pass have been claimed. */
export const SC_20308 = message('SC_20308', {
  warOrderFirst: repeated(1, int),
  receiveActive: int(2),
  rewardFree: int(3),
});

/** The points of achievements, and the highest level whose chest is open. */
export const SC_20400 = message('SC_20400', { honor: int(1), receiveLevel: int(2) });

/** Claims an achievement. */
export const CS_20403 = message('CS_20403', { achiId: int(1) });

export const SC_20404 = message('SC_20404', { achiId: int(1), honor: int(2) });

/** The chest of the next level has been opened. */
export const SC_20406 = message('SC_20406', { receiveLevel: int(1) });

/** New and changed tasks of a system. */
export const SC_30200 = message('SC_30200', { sysId: int(1), taskList: repeated(2, TaskStruct) });
export type SC_30200 = Of<typeof SC_30200>;

export const CS_30201 = message('CS_30201', { sysId: int(1) });

/** Tasks that are no more. */
export const SC_30202 = message('SC_30202', { sysId: int(1), taskId: repeated(2, int) });

/** Claims a task of a system. */
export const CS_30203 = message('CS_30203', { sysId: int(1), taskId: int(2) });
