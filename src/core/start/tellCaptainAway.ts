import { findInstance } from '@/layer/classes';

interface War {
  isCaptainForMe(): boolean;
}
interface WarCtrl {
  CG31641(away: number): void;
}

/** A team of the God-Demon war has to know when its captain is in the background. */
export function tellCaptainAway(away: boolean): void {
  if (!findInstance<War>('XianMoZhiZhanVo')?.isCaptainForMe()) return;
  findInstance<WarCtrl>('XianMoZhiZhanCtrl')?.CG31641(away ? 1 : 0);
}
