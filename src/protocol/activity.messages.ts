/*
 * Declares the record of an activity, two server messages that carry lists of such records, and a
 * request that names one activity by its cfgId.
 */
import { int, repeated } from './fields';
import { message, type Of } from './message';

export const ActivityStruct = message('ActivityStruct', {
  cfgId: int(1),
  /** 1 running, 2 ended. */
  state: int(2),
  startTime: int(3),
  endTime: int(4),
  /** The period's number. */
  qs: int(5),
});
export type ActivityStruct = Of<typeof ActivityStruct>;

export const SC_6600 = message('SC_6600', { activityList: repeated(1, ActivityStruct) });

export const SC_6602 = message('SC_6602', { activityList: repeated(1, ActivityStruct) });

export const CS_6603 = message('CS_6603', { cfgId: int(1) }, []);
