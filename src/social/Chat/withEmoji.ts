import type { Run } from '@/layer/text/Run';

export const EMOJI_COUNT = 21;

const CODE = /\[#(.[^\]\n]*)\]/g;
const HEIGHT = 40;

/** Shows emoji in the place of their codes, "[#1]" to "[#21]"; other codes show nothing. */
export function withEmoji(runs: readonly Run[], height = HEIGHT): Run[] {
  return runs.flatMap((run): Run[] => {
    const { text, marks, picture } = run;
    if (picture) return [run];
    // Every second piece is what stands between the signs of a code.
    return text.split(CODE).map((piece, index) => {
      if (index % 2 === 0) return { text: piece, marks };
      return { text: `[#${piece}]`, marks, picture: { source: emojiAddress(Number(piece)), height } };
    });
  });
}

/** Empty for a number that no emoji has. */
export function emojiAddress(emoji: number): string {
  return Number.isInteger(emoji) && emoji >= 1 && emoji <= EMOJI_COUNT ? `ui://Chat/${emoji}` : '';
}

export function emojiCode(emoji: number): string {
  return `[#${emoji}]`;
}
