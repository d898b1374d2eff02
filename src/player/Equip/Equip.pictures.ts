/*
 * Builds the equipment pictures from one list of twelve slots, adding a few single entries.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';

/** By slot: a piece, and what stands in the slot while it is empty. */
const SLOTS = [
  ['sword', 'broadsword'],
  ['crown', 'crown'],
  ['robe', 'robe'],
  ['bracers', 'bracers'],
  ['cloak', 'cape'],
  ['boots', 'boots'],
  ['ring', 'ring'],
  ['shield', 'shield'],
  ['pendant', 'gem-pendant'],
  ['necklace', 'pearl-necklace'],
  ['earring', 'drop-earrings'],
  ['belt', 'belt'],
] as const;

/**
 * The position makes the key: the sword at index 0 gives item/equip1_1 and item/equip1_2.
 * Equip.tables writes the same names as icons, so the order must not change.
 */
const pieces = SLOTS.flatMap(([name], index) =>
  [1, 2].map((make) => [`item/equip${index + 1}_${make}`, sprite(`items/${name}-${make}`)]),
);
/**
 * Keys run from item/91000001 for the sword to item/91000012 for the belt.
 */
const places = SLOTS.map(([, icon], index) => [
  `item/${91_000_001 + index}`,
  glyph(icon, { size: 56, on: 'paper' }),
]);

export default {
  icon: {
    ...Object.fromEntries([...pieces, ...places]),
    'item/temperingStone': sprite('items/meteor'),
    'rewardTitle/12': sprite('battle/w-level'),
    'rewardTitle/13': sprite('battle/w-step'),
  },
  fgui: { 'bg/equipBg': sprite('stage') },
} satisfies PictureTable;
