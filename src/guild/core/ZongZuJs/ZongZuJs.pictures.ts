/*
 * Gives drawings to the two backgrounds that ZongZuJs sets by name.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: { 'bg/zongzu_js0': sprite('pieces/altar'), 'bg/zongzu_js1': sprite('places/smoke') },
} satisfies PictureTable;
