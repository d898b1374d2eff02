/*
 * Maps picture names to drawings for pets: scenery, job marks and the core mark in the first
 * group, the head for any pet and the card faces under icon.
 */
import { glyph, type PictureTable, sprite, stack } from '@art/drawings';

const mark = (icon: string) => stack(sprite('battle/mark-gain'), glyph(icon, { size: 20 }));
/**
 * The order is part of the keys, which count from 1: fire gives Common/view1 and dark gives
 * Common/ground5.
 */
const camps = ['fire', 'water', 'wood', 'earth', 'dark'];
const qualities = [0, 1, 2, 3, 4, 5, 6, 7];

/** What stands behind a pet of each camp, and below it. */
const scenery = Object.fromEntries(
  camps.flatMap((camp, index) => [
    [`Common/view${index + 1}`, sprite(`beings/view-${camp}`)],
    [`Common/ground${index + 1}`, sprite(`beings/${camp}-front`)],
  ]),
);

export default {
  '': {
    ...scenery,
    'Common/zhiye1': mark('broadsword'),
    'Common/zhiye2': mark('shield'),
    'Common/zhiye3': mark('fairy-wand'),
    'Common/zhiye4': mark('hearts'),
    'pet-core': mark('cut-diamond'),
  },
  icon: {
    'hero/0': glyph('paw-print', { size: 72, on: 'paper' }),
    ...Object.fromEntries(
      qualities.map((quality) => [`hero_card/${quality}`, sprite(`beings/card${quality}`)]),
    ),
  },
} satisfies PictureTable;
