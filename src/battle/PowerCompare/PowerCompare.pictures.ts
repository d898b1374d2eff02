/*
 * Names the drawings behind the swords and the background of the comparison.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': { 'duel-swords': glyph('crossed-swords', { size: 44 }) },
  fgui: { 'bg/power_compare': sprite('places/arena') },
} satisfies PictureTable;
