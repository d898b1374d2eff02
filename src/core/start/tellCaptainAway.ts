import { findInstance } from '@/layer/classes';

/** A team of the God-Demon war has to know when its captain is in the background. */
export function tellCaptainAway(away: boolean): void {
  if (!findInstance('XianMoZhiZhanVo')?.isCaptainForMe()) return;
  findInstance('XianMoZhiZhanCtrl')?.CG31641(away ? 1 : 0);
}
