import { list, type Pair, type Part } from '@/layer/layout';
import type { UIList } from '@/layer/list/UIList';
import type { StarComp } from '../heads/StarComp';

const STAR = 24;

/** A row of stars in the middle of its width, which `drawStars` fills: `starList: stars([64, 200], 180, 30)`. */
export function stars(at: Pair, width: number, side = STAR): Part<UIList<StarComp>> {
  const scale = side / STAR;
  return list<StarComp>('Common/StarComp', {
    at,
    size: [width / scale, STAR],
    scale,
    rows: 'across',
    align: 'middle',
    gap: -4,
    selection: 'none',
    opaque: false,
  });
}
