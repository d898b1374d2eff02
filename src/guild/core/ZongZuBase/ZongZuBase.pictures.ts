/*
 * Maps the picture names of the guild's screens to drawings; an emblem's place gives its number,
 * so 'phoenix' becomes `zongzu/zh_1`, and inserting one would renumber those after it.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

/** By the emblems' ids, from 1. */
const EMBLEMS = [
  'phoenix',
  'dragon',
  'sword',
  'tiger',
  'lotus',
  'moon',
  'crane',
  'wave',
  'pine',
  'mountain',
  'drum',
  'gourd',
];

export default {
  '': {
    'guild-rename': glyph('quill'),
    'guild-list': glyph('tied-scroll'),
    'guild-rewards': sprite('items/chest-gold'),
  },
  icon: Object.fromEntries(
    EMBLEMS.map((name, index) => [`zongzu/zh_${index + 1}`, sprite(`emblems/${name}`)]),
  ),
  fgui: { 'bg/zongzuBg': sprite('places/guild'), 'bg/zongzu_create': sprite('pieces/guild-found') },
} satisfies PictureTable;
