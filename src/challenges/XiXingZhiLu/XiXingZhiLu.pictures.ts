/*
 * Assigns drawings to the picture names that the road uses. Names of rings, buffs and guardians
 * are built from lists, so a new blessing gets its entry by itself but needs a sprite under its
 * icon's name.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { KINDS } from '@/pets/YiShou/kinds';
import { headOf } from '@/ui/figures/beasts/headOf';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { BLESSINGS } from './blessings';
import { guardianOf } from './keepers';
import { DIFFICULTIES, FIRST_STAGE, STAGES } from './road';

/**
 * A buff of another quality would have no ring until it is added here.
 */
const QUALITIES = [2, 3, 4];
const PORTRAIT = [104, 120] as const;

/**
 * A set, since a pet that guards several stages needs its pictures once.
 */
const guardians = new Set(
  Array.from({ length: DIFFICULTIES.length * STAGES }, (_, index) => guardianOf(FIRST_STAGE + index)),
);

export default {
  '': { 'road-buffs': glyph('lotus-flower') },
  icon: {
    'xixingzhilu/scorll0': sprite('pieces/road'),
    ...Object.fromEntries(
      QUALITIES.map((quality) => [`xixingzhilu/pingzhi_${quality}`, sprite(`pieces/ring${quality}`)]),
    ),
    ...Object.fromEntries(BLESSINGS.map(({ icon }) => [`xxzl_buff/${icon}`, sprite(`skills/${icon}`)])),
    ...Object.fromEntries(
      KINDS.filter(({ id }) => guardians.has(id)).flatMap(({ id, beast }) => [
        [`head/${id}`, headOf(beast)],
        [`xixingzhilu/${id}`, { box: PORTRAIT, parts: partsOf(beast) }],
      ]),
    ),
  },
  fgui: { 'bg/XixingzhiluBg': sprite('places/west') },
} satisfies PictureTable;
