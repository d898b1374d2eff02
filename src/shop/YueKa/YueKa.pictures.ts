/*
 * Ties the icon and background of the monthly cards to sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/month': sprite('items/mooncake') },
  fgui: { 'bg/yueka': sprite('places/stars') },
} satisfies PictureTable;
