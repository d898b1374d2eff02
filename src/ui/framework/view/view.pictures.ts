/*
 * Draws the picture path `bg/comBg` with the sprite `paper`.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  fgui: { 'bg/comBg': sprite('paper') },
} satisfies PictureTable;
