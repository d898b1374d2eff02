import type { InlinePicture } from './Run';

/** Invisible: parts a character from what would give it a meaning. */
const APART = '\u200b';

/** Makes outside text safe to stand within markup: names, chat, whatever players or servers fill in. */
export function escapeMarkup(text: string | number): string {
  return String(text).replace(/[\\<]/g, `$&${APART}`).replaceAll('[', '\\[');
}

/** A text with markup from pieces: words, which show as they were typed, links and pictures. */
export function markupOf(
  pieces: readonly (string | { link: string; text: string } | { picture: InlinePicture })[],
): string {
  return pieces
    .map((piece) => {
      if (typeof piece === 'string') return escapeMarkup(piece);
      if ('picture' in piece) return pictureTag(piece.picture);
      return `[url=${piece.link.replaceAll(']', '')}]${escapeMarkup(piece.text)}[/url]`;
    })
    .join('');
}

function pictureTag({ source, height, offset = 0 }: InlinePicture): string {
  const size = height === undefined ? '' : ` height="${height}"`;
  return `<img src="${source.replace(/["<>]/g, '')}"${size} offset="${offset}"/>`;
}
