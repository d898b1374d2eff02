import { type PictureTable, type SpriteDrawing, sprite } from '@art/drawings';

/** Of their own size, they don't lie with those that the city shows. */
const medalOf = (medal: number): SpriteDrawing => ({ sprite: `ranks/${medal}`, size: 84 });
const MEDALS = [1, 2, 3, 4, 5, 6, 7, 8];

export default {
  icon: {
    'item/1181': sprite('items/token'),
    ...Object.fromEntries(
      MEDALS.map((medal) => [`yijie/${medal > 3 ? 'tier' : ''}${medal}`, medalOf(medal)]),
    ),
  },
  fgui: { 'bg/tiandibangBg': sprite('places/arena') },
} satisfies PictureTable;
