import { glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': { 'vip-box': glyph('open-treasure-chest') },
  icon: { 'item/13': sprite('items/medal'), 'rewardTitle/14': sprite('battle/w-level') },
  fgui: { 'bg/vipBg': sprite('beings/sky') },
} satisfies PictureTable;
