import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';

/** All objects of a class that are shown in another one: its texts, its pictures. */
export function shownIn<T extends UIObject>(object: UIObject, Class: abstract new () => T): T[] {
  if (!object._shown) return [];
  const inner = object instanceof UIComponent ? object._drawn.flatMap((child) => shownIn(child, Class)) : [];
  return object instanceof Class ? [object, ...inner] : inner;
}
