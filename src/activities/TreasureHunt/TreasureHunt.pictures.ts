/*
 * Ties the icons of the event's four pages, the picture of the hammer item and the background to
 * drawn sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'activityIcon/treasure-eggs': sprite('items/egg-spirit'),
    'activityIcon/treasure-tasks': sprite('items/scroll'),
    'activityIcon/treasure-recharge': sprite('items/luckybag'),
    'activityIcon/treasure-pass': sprite('items/giftbox'),
    'item/212500': sprite('items/whetstone'),
  },
  fgui: { 'bg/treasureHuntBg': sprite('places/hollow') },
} satisfies PictureTable;
