import { UIList } from '@/layer/list/UIList';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { reach } from '../harness/reach';

/** Of longer lists the first rows stand for all. */
const ROWS = 2;

/** They stay when all others close. */
export const HOMES = ['CityMain', 'ModelwarView', 'MainLineChalView', 'MainBottomSkin', 'ViewTemp'];

/** From the parent to an object: ".nameLb", "[2]", or ".#5" for one without a name. */
export function stepTo(object: UIObject): string {
  const { parent } = object;
  if (parent instanceof UIList) return `[${parent.indexOf(object)}]`;
  return `.${object.name || `#${parent?.getChildIndex(object)}`}`;
}

/** All that a finger can tap on the screens, by the way to it. */
export function tappable(screens: readonly UIObject[]): Map<string, UIObject> {
  return new Map(screens.flatMap((screen) => touchesIn(screen, screen.constructor.name)));
}

function touchesIn(object: UIObject, way: string): [string, UIObject][] {
  if (!object._shown) return [];
  if (object.parent instanceof UIList && object.parent.indexOf(object) >= ROWS) return [];
  const children = object instanceof UIComponent ? object.children : [];
  const parts = children.flatMap((child) => touchesIn(child, way + stepTo(child)));
  const listens = object instanceof UIButton || (object._catchesTouch() && !object._opaque);
  return listens && isFree(object) ? [[way, object], ...parts] : parts;
}

function isFree(object: UIObject): boolean {
  try {
    return Boolean(reach(object));
  } catch {
    return false;
  }
}

/** What lies above the home screen, bottom first; what floats by doesn't count. */
export function screensOpen(): UIObject[] {
  const layers = UIRoot.gInst().view.children.filter(({ name }) => name !== 'floaterLayer');
  const objects = layers.flatMap((layer) => (layer instanceof UIComponent ? layer.children : []));
  return objects.filter((object) => !HOMES.includes(object.constructor.name) && object.name !== 'maskImg');
}
