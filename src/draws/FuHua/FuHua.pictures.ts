/*
 * Names the drawing behind each icon and background used in hatching. Icons are keyed by item id,
 * and those of eggs and pets are derived from EGGS and KINDS, so a new entry there gets its icon
 * without a change here.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { KINDS } from '@/pets/YiShou/kinds';
import { headOf } from '@/ui/figures/beasts/headOf';
import { EGGS } from './eggs';

export default {
  icon: {
    'item/8': sprite('items/medal'),
    'item/10': sprite('items/knot'),
    'item/1307': sprite('items/scroll'),
    ...Object.fromEntries(
      EGGS.flatMap(({ item, sprite: name }) => {
        // Some eggs have no item. Their id is then undefined, and the empty list adds nothing to
        // the result.
        const [id] = item ?? [];
        return id ? [[`item/${id}`, sprite(`items/egg-${name}`)]] : [];
      }),
    ),
    ...Object.fromEntries(KINDS.map(({ id, beast }) => [`item/${id}`, headOf(beast)])),
  },
  fgui: {
    'bg/fuhuaBg0': sprite('places/hatch'),
    'bg/fuhuaBg1': sprite('places/hatch'),
    'bg/fuhuaBg2': sprite('places/hatch'),
    'bg/FuHuaCardLiHuBg': sprite('places/pets'),
  },
} satisfies PictureTable;
