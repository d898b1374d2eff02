import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';

/** Lets a screen reach the top of tall phones, and its figures grow with the background that they stand on. */
export function fillScreen(screen: UIObject, figures: UIObject): void {
  const { width, height } = UIRoot.gInst().view;
  screen.setPosition(0, 0);
  screen.setSize(width, height);
  const scale = height / DESIGN.height;
  figures.setScale(scale, scale);
}
