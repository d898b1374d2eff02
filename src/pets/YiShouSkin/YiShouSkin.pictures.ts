/*
 * Supplies the pictures of the skin screens: a fragment's icon is the head of its skin's coat, and
 * each quality in use gets one grid.
 */
import { glyph, type PictureTable, sprite, stack } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { PET_SKINS } from './skins';

/**
 * A skin that everybody has costs no item, so it needs no fragment icon.
 */
const fragments = PET_SKINS.filter(({ item }) => item > 0);

export default {
  icon: {
    ...Object.fromEntries(fragments.map(({ item, coat }) => [`item/${item}`, headOf(coat)])),
    ...Object.fromEntries(
      [...new Set(PET_SKINS.map(({ quality }) => quality))].map((quality) => [
        `grid/${quality}`,
        sprite(`cell${quality}`),
      ]),
    ),
    'yishouSkin/limited': stack(sprite('battle/mark-gain'), glyph('hourglass', { size: 20 })),
    'hero_pic/stars': sprite('places/stars'),
  },
  fgui: { 'bg/yishouSkinBg1': sprite('wash'), 'bg/yishouSkinBg2': sprite('stage') },
} satisfies PictureTable;
