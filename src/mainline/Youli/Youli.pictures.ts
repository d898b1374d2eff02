/*
 * Assigns drawings to the pictures of the journeys; the item icons take their keys from TOUR_ITEMS
 * and so follow its ids.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { TOUR_ITEMS } from './jobs';

export default {
  '': {
    hourglass: glyph('hourglass', { size: 36, on: 'paper' }),
    'function-journeys': glyph('treasure-map'),
  },
  icon: {
    [`item/${TOUR_ITEMS.points}`]: sprite('items/map'),
    [`item/${TOUR_ITEMS.permit}`]: sprite('items/ticket'),
  },
  fgui: { 'bg/youliBg': sprite('places/journeys') },
} satisfies PictureTable;
