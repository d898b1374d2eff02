/*
 * Gives the two entry icons their pictures, drawn from item sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/time-limited': sprite('items/giftbox'),
    'mainBtn/wake-up': sprite('items/invitation'),
  },
} satisfies PictureTable;
