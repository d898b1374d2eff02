import type { UIList } from '@/layer/list/UIList';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type { StarComp } from '@/ui/widgets/heads/StarComp';

/** Before the first star a grey one stands in its place. */
export function drawStarsSoFar(list: UIList<StarComp>, count: number): void {
  list.greyed = !count;
  drawStars(list, count || 1);
}
