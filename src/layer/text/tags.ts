import type { InlinePicture, Marks } from './Run';

/** What a tag says of the text that it opens, from its value or attributes; null when it makes no sense. */
type Opening = (value: string, place: number) => Marks | null;

const COLOR = /^#([\da-f]{3,4}){1,2}$/i;

export const OPENINGS: Readonly<Record<string, Opening>> = {
  color: (value) => (COLOR.test(value) ? { color: value } : null),
  size: (value) => (Number(value) > 0 ? { size: Number(value) } : null),
  url: (value) => ({ link: value }),
  link: (value) => ({ link: attributesOf(value).href ?? '' }),
  b: () => ({ bold: true }),
  u: () => ({ underline: true }),
  nobr: (_, place) => ({ together: place }),
};

export function inlinePicture(value: string): InlinePicture {
  const { src = '', height, offset } = attributesOf(value);
  return { source: src, height: Number(height) || undefined, offset: Number(offset) || 0 };
}

function attributesOf(value: string): Partial<Record<string, string>> {
  const pairs = value.matchAll(/(\w+)\s*=\s*(["'])(.*?)\2/g);
  return Object.fromEntries([...pairs].map(([, name = '', , text = '']) => [name.toLowerCase(), text]));
}
