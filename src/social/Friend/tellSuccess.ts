import { SendResult } from '@/core/ctrl/Requests';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Nothing has been done on a broken line. */
export function tellSuccess(sent: SendResult, tip: string): void {
  if (sent !== SendResult.Dropped) ViewMgr.gInst().showTips(tip);
}
