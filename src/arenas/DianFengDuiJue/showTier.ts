import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';
import type { TierLine } from './tierLine';

/** What a score is worth: the small tier with its stars, and the emblem of the big one where there is room. */
export function showTier(score: number, line: TierLine, emblem?: UILoader): void {
  const { xdw, star } = DianFengDuiJueVo.gInst().getXdwAndStarByScore(score);
  CommonManager.setDianFengDuiJueIcon(line.img_duanwei, `xiaodw_${xdw}`);
  line.com_star.setData(star);
  if (!emblem) return;
  CommonManager.setDianFengDuiJueIcon(emblem, `dadw_${DianFengDuiJueVo.gInst().getDaDwByxdw(xdw)}`);
}
