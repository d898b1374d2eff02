/*
 * Assigns drawings to the icon and the background that the tables name for the limited packs.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/limited-packs': sprite('items/giftbox') },
  fgui: { 'bg/limitedPacksBg': sprite('places/growth') },
} satisfies PictureTable;
