/*
 * Maps the arena's icon and background keys to sprites; medals above 3 take the prefix `tier`, so
 * 4 becomes `yijie/tier4`.
 */
import { type PictureTable, sprite } from '@art/drawings';

const MEDALS = [1, 2, 3, 4, 5, 6, 7, 8];

export default {
  icon: {
    'item/1181': sprite('items/token'),
    ...Object.fromEntries(
      MEDALS.map((medal) => [`yijie/${medal > 3 ? 'tier' : ''}${medal}`, sprite(`ranks/${medal}`)]),
    ),
  },
  fgui: { 'bg/tiandibangBg': sprite('places/arena') },
} satisfies PictureTable;
