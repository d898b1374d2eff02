/*
 * Assigns drawings to the picture names that the bag's layouts and view use.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': {
    'pets-hall': glyph('pagoda'),
    'pets-count': glyph('dragon-head', { size: 30 }),
  },
  fgui: { 'bg/petsBg': sprite('places/pets') },
} satisfies PictureTable;
