import type { LayoutSpec } from '@/layer/layout/layout';
import type { LabelOptions } from '@/layer/widgets/UILabel';
import { packages } from '@/packages';
import { LayerType } from '@/ui/framework/view/LayerType';
import { registeredViews, type UIVo } from '@/ui/framework/view/viewRegistry';

/** Six digits with a 0 at the end; what a system leads to has an id in between, or longer ones. */
const SYSTEM = /^\d{5}0$/;

/** The full screens of all systems that exist, each once. */
export function systemScreens(): UIVo[] {
  const screens = registeredViews()
    .filter(({ id, layer }) => SYSTEM.test(String(id)) && layer === LayerType.uiLayer)
    .sort((a, b) => a.id - b.id);
  return screens.filter(({ cls }, index) => screens.findIndex((other) => other.cls === cls) === index);
}

/** What the layout writes over the screen. */
export function titleOf({ cls, viewName }: UIVo): string {
  const screen: LayoutSpec | undefined = packages[cls.pkg]?.[viewName];
  const frame = screen?.children.baseBg as LabelOptions | undefined;
  return String(frame?.title ?? viewName);
}
