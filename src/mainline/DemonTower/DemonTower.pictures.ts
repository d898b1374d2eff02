/*
 * Assigns drawings, either glyphs or sprites, to the picture names of the tower's screens;
 * `satisfies` checks the table without widening its type.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

export default {
  '': {
    'function-daily': glyph('calendar'),
    'function-privilege': glyph('crown'),
    'tower-power': glyph('crossed-swords', { size: 22 }),
    'tower-replay': glyph('play-button', { size: 22, on: 'paper' }),
  },
  icon: {
    'item/14': sprite('items/pill-violet'),
    'zl_bg/demonTower': sprite('places/pass-title'),
  },
  fgui: { 'bg/towerBj': sprite('places/climb') },
} satisfies PictureTable;
