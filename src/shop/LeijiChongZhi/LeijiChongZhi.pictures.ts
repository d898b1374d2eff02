/*
 * Draws the menu icons that the xitong_204 rows of both offers name.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'activityIcon/recharge-total': sprite('items/ingot'),
    'activityIcon/recharge-days': sprite('items/giftbox'),
  },
} satisfies PictureTable;
