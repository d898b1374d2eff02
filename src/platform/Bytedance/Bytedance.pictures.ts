/*
 * Gives the sidebar and shortcut buttons their icons, from item sprites.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'mainBtn/sidebar': sprite('items/token'), 'mainBtn/shortcut': sprite('items/invitation') },
} satisfies PictureTable;
