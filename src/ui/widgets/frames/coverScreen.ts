import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';

/** Lets the scenery behind a frame fill the screen, of which tall phones show more than the frame. */
export function coverScreen(scenery: UIObject): void {
  const { width, height } = UIRoot.gInst().view;
  const corner = scenery.parent?.fromRoot({ x: 0, y: 0 });
  if (corner) scenery.setPosition(corner.x, corner.y);
  scenery.setSize(width, height);
}
