import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { EventPanel } from '../container/EventPanel';
import { KunLunCtrl } from './KunLunCtrl';

/** Each panel is an activity of its own, but the event ends with the one that its state names. */
export class KunLunPanel extends EventPanel {
  override get endTime(): number {
    const { actId = 0 } = KunLunCtrl.gInst().actData ?? {};
    return CustomActCtrl.gInst().getActVoByUid(actId)?.endTime ?? super.endTime;
  }
}
