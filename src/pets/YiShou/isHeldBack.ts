import { Config } from '@/tables/Config';
import { YiShouCtrl } from './YiShouCtrl';

const LEADERS = 6;

/** High levels wait until the player's first pets have come after. */
export function isHeldBack(level: number): boolean {
  const limit = Object.values(Config.ysdjxz_209).findLast(({ ID }) => ID <= level);
  if (!limit) return false;
  return [...YiShouCtrl.gInst().yiShouData.values()]
    .slice(0, LEADERS)
    .some(({ lev }) => lev < limit.other_level);
}
