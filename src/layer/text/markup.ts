/** Invisible: parts a character from what would give it a meaning. */
const APART = '\u200b';

/** Makes outside text safe to stand within markup: names, chat, whatever players or servers fill in. */
export function escapeMarkup(text: string | number): string {
  return String(text).replace(/[\\<]/g, `$&${APART}`).replaceAll('[', '\\[');
}
