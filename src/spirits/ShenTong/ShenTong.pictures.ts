/*
 * Maps the picture keys of units, abilities, draw items and backgrounds to sprites. Most keys are
 * built from the same lists as the tables, so a new unit or ability needs no entry here, only a
 * picture of the name that its list gives.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { ABILITIES, DRAW_ITEMS, SCROLLS, UNITS } from './abilities';

export default {
  icon: {
    ...Object.fromEntries(UNITS.map(({ id, picture }) => [`item/${id}`, sprite(`items/${picture}`)])),
    ...Object.fromEntries(
      ABILITIES.flatMap(({ card, skill }) => [
        [`shentong/${card}`, sprite(`cards/${card}`)],
        [`shentong/${skill}`, sprite(`skills/${skill}`)],
      ]),
    ),
    'rewardTitle/19': sprite('battle/w-level'),
    ...Object.fromEntries(SCROLLS.slice(1).map(([, id]) => [`item/${id}`, sprite('items/scroll')])),
    [`item/${DRAW_ITEMS.tianshu}`]: sprite('items/book-sutra'),
    [`item/${DRAW_ITEMS.guji}`]: sprite('items/book-skill'),
  },
  fgui: {
    'bg/shentongBg': sprite('places/library'),
    'bg/yanxiBg0': sprite('places/library'),
    'bg/yanxiBg1': sprite('places/library'),
  },
} satisfies PictureTable;
