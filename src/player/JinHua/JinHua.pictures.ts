import { type Cutting, glyph, type PictureTable, sprite } from '@art/drawings';
import { RANKS } from './ranks';

const emblems = RANKS.map((_, index) => [`jinhua/${index + 1}`, sprite(`ranks/${index + 1}`)]);

/** A part of the place where the path is shown, behind the title of its pass. */
const TITLE: Cutting = { cut: [656, 208], parts: [{ drawing: sprite('places/growth'), at: [-32, -560] }] };

export default {
  '': { 'function-preview': glyph('spyglass') },
  icon: {
    ...Object.fromEntries(emblems),
    'rewardTitle/11': sprite('pieces/word-evolved'),
    'zl_bg/jinhua': TITLE,
    'zl_bg/jinhua1zl': sprite('ranks/4'),
    'zl_bg/jinhua2zl': sprite('ranks/8'),
  },
  fgui: { 'bg/jinhua': sprite('places/growth') },
} satisfies PictureTable;
