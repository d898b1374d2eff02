import type { UIObject } from '@/layer/tree/UIObject';
import { tween } from '@/layer/tween/tween';

export const SECONDS_BETWEEN = 0.1;
const GROW_SECONDS = 0.2;

/** Lets the rows of a list appear one after the other. */
export function popIn(row: UIObject, index: number): void {
  row.setScale(0, 0);
  row.alpha = 0;
  tween(row)
    .wait(SECONDS_BETWEEN * index)
    .to({ scaleX: 1, scaleY: 1, alpha: 1 }, GROW_SECONDS);
}
