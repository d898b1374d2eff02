import { SceneNode } from '@/layer/tree/SceneNode';
import { RichTextEx } from '@/ui/framework/richtext/RichTextEx';

const STARS_A_TIER = 5;
const TIERS = 4;
/** One for each star beyond the tiers. */
export const SPECIAL_STARS = 'abcdefghijklmnopqrst';

/** What the star font draws for so many stars: one character a star, whose tier it names. */
export function showStar(stars: number): string {
  if (stars <= 0) return '';
  if (stars > STARS_A_TIER * TIERS) return SPECIAL_STARS[stars - STARS_A_TIER * TIERS - 1] ?? '';
  const tier = Math.ceil(stars / STARS_A_TIER);
  return String(tier).repeat(stars % STARS_A_TIER || STARS_A_TIER);
}

const DIGITS = '零一二三四五六七八九';
const UNITS = ['', '十', '百', '千'];

/** A whole number up to 9999 in Chinese. */
export function SectionToChinese(value: number): string {
  if (value <= 0) return '';
  const digits = [...String(value)].map(Number);
  return digits
    .map((digit, index) => {
      if (digit) return DIGITS.charAt(digit) + UNITS[digits.length - 1 - index];
      return digits[index + 1] ? DIGITS.charAt(0) : '';
    })
    .join('');
}

/** Gives every coloured piece of a text this colour. */
export function replaceAllColorTags(text: string, color: string): string {
  return text.replace(
    /\[color=[^\]]*\]([\s\S]*?)\[\/color\]/g,
    (_, inner) => `[color=${color}]${inner}[/color]`,
  );
}

/** Gives every colour that a text names the same, to grey out what is not reached yet. */
export function replace6HexTo6Hex(text: string, color = '#677976'): string {
  return text.replace(/#[0-9a-fA-F]{6}/g, () => color);
}

/** Names are shown without their zone. */
export function getNameByZoneAndStr(_zone: unknown, name: string): string {
  return name;
}

export type RichTextStyle = Partial<
  Pick<RichTextEx, 'fontSize' | 'color' | 'strokeWidth' | 'strokeColor' | 'rowDis' | 'fontName'>
>;

/** A node with a rich text, its top left corner at the position. */
export function createRichText(
  parent: SceneNode,
  size: { width?: number; height?: number } = {},
  position: { x?: number; y?: number } = {},
  style: RichTextStyle = {},
): SceneNode {
  const node = new SceneNode('富文本');
  parent.addChild(node);
  node.x = position.x ?? 0;
  node.y = position.y ?? 0;
  node.box = { width: size.width ?? 30, height: size.height ?? 30, anchorX: 0, anchorY: 1 };
  Object.assign(node.addComponent(RichTextEx), style);
  return node;
}
