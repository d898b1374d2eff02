/*
 * Maps the loading picture names in the fgui bundle to sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: {
    'loading/gate': sprite('places/loading'),
    'loading/fish': sprite('places/kun'),
    'loading/sill': sprite('places/sill'),
  },
} satisfies PictureTable;
