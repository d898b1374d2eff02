import { glyph, type PictureTable, sprite, stack } from '@art/drawings';

export default {
  icon: {
    'gnyg/tower': glyph('pagoda', { size: 52 }),
    'title/4001': stack(sprite('plaque'), sprite('battle-w-peak')),
  },
} satisfies PictureTable;
