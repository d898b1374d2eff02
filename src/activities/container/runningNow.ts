import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import type { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** The activity of one of the event's systems. */
export function runningNow(system: UIConstEnum): CustomActVo | undefined {
  return CustomActCtrl.gInst().getActVoBySysId(system)[0];
}
