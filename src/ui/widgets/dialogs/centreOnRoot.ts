import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';

/** For screens that stand in the middle on any layer. */
export function centreOnRoot(screen: UIObject): void {
  const { width, height } = UIRoot.gInst().view;
  screen.setPosition((width - screen.width) / 2, (height - screen.height) / 2);
}
