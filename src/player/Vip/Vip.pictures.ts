/*
 * Maps picture keys to drawings; page.layout.ts names 'vip-box' as the icon of its daily box
 * button.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  '': { 'vip-box': { sprite: 'items/chest-gold', size: 56 } },
  icon: {
    'item/13': sprite('items/crown-2'),
    'rewardTitle/14': sprite('battle/w-level'),
    'activityIcon/vip': sprite('items/crown-2'),
  },
  fgui: { 'bg/vipBg': sprite('stage') },
} satisfies PictureTable;
