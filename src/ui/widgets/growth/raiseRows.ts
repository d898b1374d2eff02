import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';

const SECONDS_BETWEEN = 0.05;
const RISE = 20;

/** The rows of a new page rise to their places one after the other. */
export function raiseRows<Row extends UIObject>(list: UIList<Row>): void {
  for (const [index, row] of list.children.entries()) {
    stopTweens(row);
    const { y } = row;
    row.y += RISE;
    row.alpha = 0;
    tween(row)
      .wait(SECONDS_BETWEEN * index)
      .to({ y, alpha: 1 }, 0.2, 'cubicOut');
  }
}
