import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import type { UILabel } from '@/layer/widgets/UILabel';

/** How long a part of the event still runs, as of now. */
export function showTimeLeft(label: UILabel, system: number, period: number): void {
  const [activity] = CustomActCtrl.gInst().getActVoBySysId(system, period);
  if (activity) label.title = DateUtil.formatUsedTime2(activity.surTime);
}
