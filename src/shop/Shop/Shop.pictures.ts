/*
 * Maps the pictures of the shops to sprites: keepers, currencies and backgrounds. The numbers
 * under `item` are the currency ids from the shop tables, which use the id as the icon.
 * Backgrounds follow the kind of shop: the first has no number, the second is `shopBg2`.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'shop/keeper1': sprite('people/shopkeeper'),
    'shop/keeper2': sprite('people/merchant'),
    'shop/keeper3': sprite('people/smith'),
    'shop/keeper4': sprite('people/elder'),
    'item/6': sprite('items/medal'),
    'item/7': sprite('items/seal'),
    'item/11': sprite('items/heart-blue'),
    'item/12': sprite('items/starchart'),
    'item/17': sprite('items/crystal-wood'),
    'item/18': sprite('items/bottle-blue'),
    'item/19': sprite('items/shard'),
    'item/21': sprite('items/sword-1'),
    'item/22': sprite('items/heart-green'),
    'item/24': sprite('items/scale'),
    'item/25': sprite('items/scroll'),
  },
  fgui: {
    'bg/shopBg': sprite('places/market'),
    'bg/shopBg2': sprite('places/growth'),
    'bg/shopBg3': sprite('places/arena'),
    'bg/shopBg4': sprite('places/festival'),
  },
} satisfies PictureTable;
