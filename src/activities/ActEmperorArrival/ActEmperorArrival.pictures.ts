/*
 * Names the drawings behind the event's two icons and its festival background.
 */
import { type PictureTable, sprite } from '@art/drawings';

export default {
  icon: {
    'mainBtn/emperor': sprite('items/crown-2'),
    'item/1035001': sprite('items/egg-celestial'),
  },
  fgui: { 'bg/festivalBg': sprite('places/festival') },
} satisfies PictureTable;
