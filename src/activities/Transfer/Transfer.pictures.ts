/*
 * Ties the icon names of the entry and its two pages to drawn sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/transfer': sprite('items/letter'),
    'activityIcon/transfer-days': sprite('items/letter'),
    'activityIcon/transfer-recharge': sprite('items/ingot'),
  },
} satisfies PictureTable;
