import { glyph, type PictureTable, sprite } from '@art/drawings';
import { RANKS } from './ranks';

const emblems = RANKS.map((_, index) => [`jinhua/${index + 1}`, sprite(`ranks/${index + 1}`)]);

export default {
  '': { 'function-preview': glyph('spyglass') },
  icon: {
    ...Object.fromEntries(emblems),
    'rewardTitle/11': sprite('pieces/word-evolved'),
    'zl_bg/jinhua1zl': sprite('ranks/4'),
    'zl_bg/jinhua2zl': sprite('ranks/8'),
  },
  fgui: { 'bg/jinhua': sprite('places/growth') },
} satisfies PictureTable;
