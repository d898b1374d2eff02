/*
 * Lists the pictures of stars, portraits, frames and skills under the addresses by which widgets
 * load them.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

/**
 * `StarComp` counts from the same 21, so both must change together.
 */
const FIRST_SPECIAL_STAR = 21;
const SPECIAL_STARS = 20;

/**
 * Yields "star/star21" to "star/star40".
 */
const specialStars = Object.fromEntries(
  Array.from({ length: SPECIAL_STARS }, (_, index) => {
    const name = `star${FIRST_SPECIAL_STAR + index}`;
    return [`star/${name}`, sprite(name)];
  }),
);

export default {
  icon: {
    'star/star': sprite('star'),
    ...specialStars,
    'head/0': glyph('person', { size: 72, on: 'paper' }),
    'head/1': sprite('beings/head-qingluan'),
    'head_frame/1': sprite('ring'),
    'skill/1': glyph('wave-strike', { size: 52 }),
  },
} satisfies PictureTable;
