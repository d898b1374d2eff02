import type { Row } from '@/tables/Config';
import { VipCtrl } from './VipCtrl';

/** What a level brings, as the lists tell it: the news first. */
export function privilegesOf(level: number): Row<'zzvtq_224'>[] {
  return VipCtrl.gInst()
    .getTqCfgData(level)
    .sort((a, b) => b.sfx - a.sfx || a.id - b.id);
}
