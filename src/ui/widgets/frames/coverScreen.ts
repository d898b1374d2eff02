import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';

/** Lets the scenery behind a frame fill the screen, of which tall phones show more than the frame. */
export function coverScreen(scenery: UIObject): void {
  const { width, height } = UIRoot.gInst().view;
  const corner = scenery.parent?.fromRoot({ x: 0, y: 0 });
  if (corner) scenery.setPosition(corner.x, corner.y);
  scenery.setSize(width, height);
}

/** A full screen stands on the bottom edge; its scenery fills what tall phones show above it as well. */
export function standBefore(scenery: UIObject, screen: UIObject): void {
  const y = UIRoot.gInst().view.height - screen.height;
  screen.y = screen.parent?.fromRoot({ x: 0, y }).y ?? y;
  coverScreen(scenery);
}
