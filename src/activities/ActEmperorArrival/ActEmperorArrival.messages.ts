import { TaskStruct } from '@/player/Task/Task.messages';
import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const SC_21900 = message('SC_21900', {
  actId: int(1),
  task: repeated(2, TaskStruct),
  /** The tasks whose reward is claimed; 0 stands for the great one. */
  reward: repeated(3, int),
});
export type SC_21900 = Of<typeof SC_21900>;

/** Claims the reward of a task; 0 for the great one. */
export const CS_21901 = message('CS_21901', { actId: int(1), cfgId: int(2) });
