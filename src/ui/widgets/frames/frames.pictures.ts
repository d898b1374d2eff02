/*
 * Names the drawings for the empty mark and the paper background.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': { empty: glyph('lotus', { size: 112, on: 'paper' }) },
  fgui: { 'bg/comBotBg': sprite('paper') },
} satisfies PictureTable;
