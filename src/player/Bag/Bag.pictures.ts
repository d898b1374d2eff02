/*
 * Assigns drawings to the bag's icons and its background. Item 1101, for example, becomes the key
 * `item/1101` with the sprite `items/luckybag`.
 */
import { type PictureTable, sprite, thing } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';

/**
 * The folder decides how a name is drawn: `items/` gives a sprite, other folders go through
 * `thing`.
 */
const ITEMS: Readonly<Record<number, string>> = {
  1101: 'items/luckybag',
  1102: 'items/giftbox',
  1111: 'spirits/flame',
  1113: 'frames/clouds',
  1114: 'items/token',
  1115: 'items/pouch',
  1116: 'fishes/koi',
  1118: 'items/lotuspod',
  1119: 'items/starsand',
  1120: 'items/ginseng',
  1121: 'items/talisman-yellow',
  1122: 'items/bottle-jade',
  1123: 'items/tea',
  1124: 'items/feather',
  1125: 'items/mooncake',
  1142: 'artefacts/lamp',
  1144: 'items/robe-2',
  1145: 'items/book-skill',
  1171: 'items/whetstone',
};

/**
 * Shared by the portrait 1112 and the cards 1141, which therefore have no entry in ITEMS.
 */
const fox = headOf('jiuwei');

export default {
  icon: {
    ...Object.fromEntries(
      Object.entries(ITEMS).map(([id, name]) => [
        `item/${id}`,
        name.startsWith('items/') ? sprite(name) : thing(name),
      ]),
    ),
    'item/1112': fox,
    'item/1141': fox,
  },
  fgui: { 'bg/bagBg': sprite('wash') },
} satisfies PictureTable;
