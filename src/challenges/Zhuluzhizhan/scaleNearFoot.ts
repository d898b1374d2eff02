import { UIEvent } from '@/layer/events/UIEvent';
import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';

interface Sizes {
  /** Of the line above the foot of the list at which a row is nearest. */
  readonly height: number;
  readonly far: number;
  readonly near: number;
}

/** What rows hold grows as they come near a line above the foot of their list. */
export function scaleNearFoot<Row extends UIObject>(
  list: UIList<Row>,
  partOf: (row: Row) => UIObject,
  { height, far, near }: Sizes,
): void {
  const scaleAll = () => {
    const { position, viewLength } = list.scroll;
    const line = position + viewLength - height;
    for (const row of list.children as readonly Row[]) {
      const half = row.height / 2;
      const distance = Math.abs(row.y + half - line);
      const scale = far + (near - far) * Math.max(0, 1 - distance / half);
      partOf(row).setScale(scale, scale);
    }
  };
  list.on(UIEvent.SCROLL, scaleAll);
  list.on(UIEvent.SIZE_CHANGED, scaleAll);
}
