import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** For pop-ups that have nothing to draw without the server's state of an event. */
export function isStillOn(state: unknown): boolean {
  if (!state) ViewMgr.gInst().showTips('活动已结束');
  return Boolean(state);
}
