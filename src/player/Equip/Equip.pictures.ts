import { emoji, glyph, type PictureTable, sprite } from '@art/drawings';

/** By slot: a piece, and what stands in the slot while it is empty. */
const SLOTS = [
  ['dagger', 'broadsword'],
  ['crown', 'crown'],
  ['kimono', 'robe'],
  ['gloves', 'gloves'],
  ['scarf', 'cape'],
  ['hiking-boot', 'boots'],
  ['ring', 'ring'],
  ['shield', 'shield'],
  ['nazar-amulet', 'gem-pendant'],
  ['prayer-beads', 'prayer-beads'],
  ['red-paper-lantern', 'paper-lantern'],
  ['folding-hand-fan', 'handheld-fan'],
] as const;

const pieces = SLOTS.map(([icon], index) => [`item/equip${index + 1}`, emoji(icon)]);
const places = SLOTS.map(([, icon], index) => [
  `item/${91_000_001 + index}`,
  glyph(icon, { size: 56, on: 'paper' }),
]);

export default {
  icon: {
    ...Object.fromEntries([...pieces, ...places]),
    'item/temperingStone': emoji('rock'),
    'rewardTitle/12': sprite('battle/w-level'),
    'rewardTitle/13': sprite('battle/w-step'),
  },
  fgui: { 'bg/equipBg': sprite('stage') },
} satisfies PictureTable;
