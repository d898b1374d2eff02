/*
 * Draws the war's pictures from drawings that exist already: a medal, five lands cut from
 * battlefields, and one background under two names. Lands count from 1, so bamboo becomes
 * `zhulu_1`.
 */
import { type Drawing, glyph, type PictureTable, sprite } from '@art/drawings';

/** The same lands as in battle. */
const land = (name: string): Drawing => ({
  cut: [292, 204],
  parts: [{ drawing: sprite(`battlefields/${name}`), at: [-14, -110] }],
  scale: 0.42,
});

export default {
  '': { 'function-stars': glyph('star-medal') },
  icon: Object.fromEntries(
    ['bamboo', 'fire', 'snow', 'palace', 'demon'].map((name, index) => [
      `zhuluzhizhan/zhulu_${index + 1}`,
      land(name),
    ]),
  ),
  fgui: {
    'bg/zhuluzhizhanBg': sprite('places/war'),
    'bg/zhuluzhizhanZhangjieBg': sprite('places/war'),
  },
} satisfies PictureTable;
