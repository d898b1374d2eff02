import { list, type Pair, type Part } from '@/layer/layout';
import type { UIList } from '@/layer/list/UIList';
import type { GridCom } from '../items/GridCom';

const CELL = 112;
const GAP = 6;
/** As large as rows show them. */
const SMALL = 76;

/** Small cells side by side, for the rewards of a row: `rewardList: goods([240, 16], 3)`. */
export function goods(at: Pair, count: number, side = SMALL): Part<UIList<GridCom>> {
  return list<GridCom>('Common/GridCom', {
    at,
    size: [count * (CELL + GAP), CELL],
    scale: side / CELL,
    rows: 'across',
    gap: GAP,
    selection: 'none',
    opaque: false,
  });
}
