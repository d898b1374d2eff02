/*
 * Gives the event its icon and its page a background.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'activityIcon/time-packs': sprite('items/incense') },
  fgui: { 'bg/timePacksBg': sprite('places/land') },
} satisfies PictureTable;
