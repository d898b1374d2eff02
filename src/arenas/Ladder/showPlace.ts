/*
 * Marks a place with a medal or a number by switching `rankCtr` and filling the part that its page
 * shows.
 */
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

export function showPlace(mark: PlaceMark, rank: number, text?: string): void {
  // Zero and below mean no place, and go to the number's page for its text.
  if (rank <= 0 || rank > MEDALS) {
    showPlaceNumber(mark, rank, text);
    return;
  }
  mark.rankCtr.selectedPage = 'medal';
  CommonManager.setRankIcon(mark.indxeImg, rank);
}

/** Without medals. */
export function showPlaceNumber(
  { rankCtr, indexLb }: Pick<PlaceMark, 'rankCtr' | 'indexLb'>,
  rank: number,
  text = String(rank),
): void {
  rankCtr.selectedPage = 'number';
  // A given text counts just with a positive rank: infinity with 4-10 shows the range, 0 does not.
  indexLb.text = rank > 0 ? text : '未上榜';
}
