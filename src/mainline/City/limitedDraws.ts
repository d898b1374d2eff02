import { ServerTime } from '@/core/time/ServerTime';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const draws = () => findInstance('TianMingQianChouVo');

/** Whether the draws without limit are on. */
export function hasUnlimitedDraws(): boolean {
  return draws()?.showWuXianTime() ?? false;
}

/** 0 while they are off. */
export function unlimitedSecondsLeft(): number {
  const end = hasUnlimitedDraws() ? draws()?.chongzhiTime(UIConstEnum.TianMingQianChou) : 0;
  return Math.max(0, (end ?? 0) - ServerTime.gInst().serverTime);
}
