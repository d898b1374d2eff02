/*
 * Gives the guide's three icon names the drawings that stand for them.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'hero_card/guide': sprite('people/guide'),
    'hero_card/guide-glad': sprite('people/guide-glad'),
    'head/guide': sprite('people/guide-head'),
  },
} satisfies PictureTable;
