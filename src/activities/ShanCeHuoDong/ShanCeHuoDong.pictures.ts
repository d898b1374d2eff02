/*
 * Draws both entry icons; the rebate shares its ticket with item 101.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/rebate': sprite('items/ticket'),
    'mainBtn/review': sprite('items/feather'),
    'item/101': sprite('items/ticket'),
  },
} satisfies PictureTable;
