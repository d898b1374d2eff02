/*
 * Ties the event's icon and background to sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/chosen-star': sprite('items/starsand') },
  fgui: { 'bg/zixuansx': sprite('places/growth') },
} satisfies PictureTable;
