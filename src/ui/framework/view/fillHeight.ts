import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { Screen } from './Screen';

/** Tall phones have their camera in this strip: nothing but scenery reaches into it. */
const CAMERA = 70;

/** A full screen is as high as the view; its scenery and that of its frame go on behind the camera. */
export function fillHeight(screen: Screen): void {
  if (screen.height < DESIGN.height) return;
  const { height } = UIRoot.gInst().view;
  const above = Math.min(CAMERA, Math.max(0, height - DESIGN.height));
  screen.setSize(screen.width, height - above);
  screen._above = above;
  const frame = screen.baseBg ?? screen.actBaseBg;
  if (frame instanceof UIComponent && frame.width === screen.width) frame._above = above + frame.y;
}
