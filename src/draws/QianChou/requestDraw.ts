import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { DrawEvent } from './drawEvents';

/** Lets the player choose what becomes of a result without a place, if there is one. */
export function offerChoice({ id, vo, screens }: DrawEvent): boolean {
  return vo.isChoosing(id) && ViewMgr.open(screens.replace, id);
}

/** Draws, unless something else comes first. */
export function requestDraw(event: DrawEvent): void {
  const { id, vo, isWaiting } = event;
  if (isWaiting || offerChoice(event)) return;
  if (vo.getCurDayIslingqu(id)) ViewMgr.gInst().showTips('今日已领取抽卡结果');
  else if (!vo.getCount(id)) ViewMgr.gInst().showTips('没有抽卡次数');
  else event.draw();
}
