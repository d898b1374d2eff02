import type { PageController } from '@/layer/pages/PageController';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

/** What shows a place of a ladder: the first three have medals. */
export interface PlaceMark {
  readonly rankCtr: PageController;
  readonly indxeImg: UILoader;
  readonly indexLb: UIText;
}

const MEDALS = 3;

export function showPlace(
  { rankCtr, indxeImg, indexLb }: PlaceMark,
  rank: number,
  text = String(rank),
): void {
  const hasMedal = rank > 0 && rank <= MEDALS;
  rankCtr.selectedPage = hasMedal ? 'medal' : 'number';
  if (hasMedal) CommonManager.setRankIcon(indxeImg, rank);
  else indexLb.text = rank > 0 ? text : '未上榜';
}
