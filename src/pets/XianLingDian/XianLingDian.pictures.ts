/*
 * Names the crystals XianLingDian/1 to XianLingDian/5, counted from 1 like the element types, and
 * the hall's background.
 */
import { type PictureTable, sprite } from '@art/drawings';

/** Metal, wood, water, fire, earth. */
const CRYSTALS = ['light', 'wood', 'water', 'fire', 'earth'];

export default {
  '': Object.fromEntries(
    CRYSTALS.map((name, index) => [`XianLingDian/${index + 1}`, sprite(`items/crystal-${name}`)]),
  ),
  fgui: { 'bg/xianlingdian': sprite('places/growth') },
} satisfies PictureTable;
