import { CustomActCtrl } from '@/core/activity/CustomActCtrl';

/** The period of an activity that is announced. */
export function periodOf(actId = 0): number {
  return CustomActCtrl.gInst().getActVoByUid(actId)?.qishu ?? 1;
}
