/*
 * Gives the two items of the draw their icons and the page its background, as sprites keyed by
 * path.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { DRAW_ITEM, OWN_CHOICE } from './wishedSpirits';

export default {
  icon: {
    [`item/${DRAW_ITEM}`]: sprite('items/soulflame'),
    [`item/${OWN_CHOICE}`]: sprite('items/lotuspod'),
  },
  fgui: { 'bg/yuanshenchoujiangBg': sprite('places/stars') },
} satisfies PictureTable;
