import { glyph, type PictureTable, sprite, stack } from '@art/drawings';

export default {
  '': { 'pet-core': stack(sprite('battle/mark-gain'), glyph('cut-diamond', { size: 20 })) },
  icon: { 'hero/0': glyph('beast-eye', { size: 72, on: 'paper' }) },
} satisfies PictureTable;
