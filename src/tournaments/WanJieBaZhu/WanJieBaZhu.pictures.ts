/*
 * Maps the tournament's picture names to drawings: glyphs for the icons, one shared sprite for the
 * three backgrounds.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

/**
 * The satisfies check tests the shape but keeps the exact keys in the type.
 */
export default {
  '': {
    'cross-rewards': glyph('open-treasure-chest'),
    'cross-formation': glyph('battle-gear'),
    'cross-bracket': glyph('laurels-trophy'),
    'cross-backed': glyph('thumb-up', { size: 28, on: 'paper' }),
    'dock-guess': glyph('thumb-up', { size: 56 }),
  },
  fgui: {
    'bg/wanjiebazhuBg': sprite('places/stars'),
    'bg/wanjiebazhuBg2': sprite('places/stars'),
    'bg/wanjiebazhuBg3': sprite('places/stars'),
  },
} satisfies PictureTable;
