/*
 * Draws a hero picture and a page background with the same sprite.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: { 'hero_pic/2022': sprite('places/pets') },
  fgui: { 'bg/baichouBg': sprite('places/pets') },
} satisfies PictureTable;
