/*
 * Ties the packet's icon and the two pictures of its card to their drawings.
 */
import { type PictureTable, sprite, thing } from '@art/drawings';

export default {
  icon: { 'item/3700001': thing('items/packet') },
  '': { 'packet-paper': sprite('pieces/packet'), 'packet-shade': sprite('pieces/packet-mask') },
} satisfies PictureTable;
