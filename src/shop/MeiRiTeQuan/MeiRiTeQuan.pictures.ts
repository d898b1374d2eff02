/*
 * Draws the privilege's menu icon, the page's background and a portrait for each tab, numbered by
 * tab index.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'activityIcon/daily-privilege': sprite('items/ticket'),
    'tequan/shinv0': sprite('people/guide-glad'),
    'tequan/shinv1': sprite('people/guide'),
  },
  fgui: { 'bg/meiri_tequan': sprite('places/penglai') },
} satisfies PictureTable;
