/*
 * Draws the pictures of the player's skins: a card for each, an icon for each skill, and a few
 * fixed ones beside them.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { personParts } from '@/ui/figures/personParts';
import { SKINS } from './wardrobe';

/** Cards show people down to the knee. */
const CARD = { cut: [102, 200], scale: 0.72 } as const;
const FEET = [71, 312] as const;

/**
 * Ids count from 1 as in the table, so the second skin gets skin2 and zj2, the very names its row
 * asks for.
 */
const numbered = SKINS.map((skin, index) => ({ ...skin, id: index + 1 }));

export default {
  icon: {
    ...Object.fromEntries(
      numbered.map(({ id, person }) => [
        `hero_card/skin${id}`,
        { ...CARD, parts: personParts(person, FEET) },
      ]),
    ),
    ...Object.fromEntries(
      numbered.flatMap(({ id, skill }) => (skill ? [[`skill/zj${id}`, sprite(`skills/${skill[1]}`)]] : [])),
    ),
    'item/1146': sprite('items/token'),
    'hero_pic/growth': sprite('places/growth'),
    'grid/1': sprite('cell1'),
    'grid/2': sprite('cell2'),
    'grid/4': sprite('cell4'),
  },
} satisfies PictureTable;
