import { UIText } from '@/layer/text/UIText';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';

/** All that a player reads in an object, in the order of drawing, without markup. */
export function textOf(object: UIObject): string {
  if (!object._shown) return '';
  if (object instanceof UIText) return object._plainText;
  if (!(object instanceof UIComponent)) return '';
  return object._drawn.map(textOf).filter(Boolean).join(' ');
}
