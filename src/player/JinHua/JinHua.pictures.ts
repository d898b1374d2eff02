/*
 * Maps picture names to drawings for the path, with one emblem made per rank and composed titles
 * for the two passes.
 */
import { type Cutting, glyph, type PictureTable, sprite } from '@art/drawings';
import { RANKS } from './ranks';

/**
 * Names count from 1 and the index from 0, so index 0 becomes jinhua/1, drawn from ranks/1.
 */
const emblems = RANKS.map((_, index) => [`jinhua/${index + 1}`, sprite(`ranks/${index + 1}`)]);

/** Behind the title of a term's pass: the highest rank that it rewards. */
const title = (rank: number): Cutting => ({
  cut: [656, 208],
  parts: [
    { drawing: sprite('places/pass-title'), at: [0, 0] },
    { drawing: sprite(`ranks/${rank}`), at: [456, 46] },
  ],
});

export default {
  '': { 'function-preview': glyph('spyglass') },
  icon: {
    ...Object.fromEntries(emblems),
    'rewardTitle/11': sprite('pieces/word-evolved'),
    'zl_bg/jinhua1': title(4),
    'zl_bg/jinhua2': title(8),
    'zl_bg/jinhua1zl': sprite('ranks/4'),
    'zl_bg/jinhua2zl': sprite('ranks/8'),
  },
  fgui: { 'bg/jinhua': sprite('places/growth') },
} satisfies PictureTable;
