import { emoji, glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': { 'vip-box': glyph('open-treasure-chest') },
  icon: { 'item/13': emoji('glowing-star'), 'rewardTitle/14': sprite('battle/w-level') },
  fgui: { 'bg/vipBg': sprite('beings/sky') },
} satisfies PictureTable;
