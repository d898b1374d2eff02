/*
 * Draws the feature icon gnyg/tower as a pagoda.
 */
import { glyph, type PictureTable } from '@art/drawings';

export default {
  icon: {
    'gnyg/tower': glyph('pagoda', { size: 52 }),
  },
} satisfies PictureTable;
