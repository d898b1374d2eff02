import type { UIList } from '@/layer/list/UIList';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type { StarComp } from '@/ui/widgets/heads/StarComp';

/** Without a star a grey one holds the place. */
export function drawRodStars(list: UIList<StarComp>, stars: number): void {
  list.greyed = stars === 0;
  drawStars(list, Math.max(1, stars));
}
