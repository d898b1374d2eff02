import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { Screen } from '@/ui/framework/view/Screen';

/** They lie under every other screen. */
const HOMES = ['CityMain', 'ModelwarView', 'MainLineChalView', 'MainBottomSkin'];

/** What floats by doesn't count. */
export function screensOpen(): Screen[] {
  const layers = UIRoot.gInst().view.children.filter(({ name }) => name !== 'floaterLayer');
  const objects = layers.flatMap((layer) => (layer instanceof UIComponent ? layer.children : []));
  const screens = objects.filter((object) => object instanceof UIComponent && object.name !== 'maskImg');
  return (screens as Screen[]).filter((screen) => !HOMES.includes(screen.constructor.name));
}
