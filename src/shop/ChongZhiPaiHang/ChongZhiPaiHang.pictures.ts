/*
 * Draws the ranking's activity icon as a medal.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/recharge-ranking': sprite('items/medal') },
} satisfies PictureTable;
