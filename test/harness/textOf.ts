import { UIText } from '@/layer/text/UIText';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';
import { RichTextEx } from '@/ui/framework/richtext/RichTextEx';
import { piecesOf } from '@/ui/framework/richtext/richTextCodes';

/** All that a player reads in an object, in the order of drawing, without markup. */
export function textOf(object: UIObject): string {
  if (!object._shown) return '';
  if (object instanceof UIText) return object._plainText;
  if (!(object instanceof UIComponent)) return '';
  return [...object._drawn.map(textOf), ...richTextsIn(object)].filter(Boolean).join(' ');
}

/** They hang on nodes of their own beside the children. */
function richTextsIn({ node }: UIComponent): string[] {
  return node.children.map((child) => {
    const pieces = piecesOf(child.getComponent(RichTextEx)?.string ?? '');
    return pieces.map((piece) => ('text' in piece ? piece.text : '')).join('');
  });
}
