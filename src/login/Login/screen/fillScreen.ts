import { DESIGN } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';
import { coverScreen } from '@/ui/widgets/frames/coverScreen';

/** Lets a screen reach the top of tall phones, and its figures grow with the background that they stand on. */
export function fillScreen(screen: UIObject, figures: UIObject): void {
  coverScreen(screen);
  const scale = screen.height / DESIGN.height;
  figures.setScale(scale, scale);
}
