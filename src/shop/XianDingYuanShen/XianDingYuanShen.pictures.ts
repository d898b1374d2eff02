/*
 * Gives the activity's icon, named in its table row, the soulflame sprite.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/limited-spirit': sprite('items/soulflame') },
} satisfies PictureTable;
