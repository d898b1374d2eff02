/*
 * Draws a count as a row of stars, one cell for each character of the text from `showStar`.
 */
import type { UIList } from '@/layer/list/UIList';
import { showStar } from '../common/texts';
import type { StarComp } from './StarComp';

/** Fills a list with so many stars. */
export function drawStars(list: UIList<StarComp>, count: number): void {
  const stars = showStar(count);
  // Set before the count, so that cells drawn for it read the new text.
  list.renderer = (index, star) => star.setData(stars.charAt(index));
  list.numItems = stars.length;
}
