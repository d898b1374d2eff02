/*
 * Assigns drawings to the funds' icons and background; the main button and the super fund share
 * one sprite, while the luxury and growth funds have their own.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/fund': sprite('items/pouch'),
    'activityIcon/fund-super': sprite('items/pouch'),
    'activityIcon/fund-luxury': sprite('items/ingot'),
    'activityIcon/fund-grow': sprite('items/scroll'),
  },
  fgui: { 'bg/fundBg': sprite('battle/far') },
} satisfies PictureTable;
