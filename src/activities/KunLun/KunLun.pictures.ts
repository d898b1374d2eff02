/*
 * Gives the names that the KunLun tables use for icons and background, such as kunlun-pass and
 * kunlunBg, a sprite to be drawn with.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'activityIcon/kunlun-pass': sprite('items/scroll'),
    'activityIcon/kunlun-gifts': sprite('items/giftbox'),
    'activityIcon/kunlun-sources': sprite('items/map'),
    'activityIcon/kunlun-tasks': sprite('items/bamboo'),
    'item/kunlun-points': sprite('items/shard'),
    'mainBtn/kunlun': sprite('items/scroll'),
  },
  fgui: { 'bg/kunlunBg': sprite('battlefields/snow') },
} satisfies PictureTable;
