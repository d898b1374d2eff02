/*
 * Gives the club's icons and background their drawings from shared sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'mainBtn/club': sprite('items/knot'), 'item/206100': sprite('items/ticket') },
  fgui: { 'bg/gameClub_bg2': sprite('places/market') },
} satisfies PictureTable;
