import { type Cutting, type PictureTable, type SpriteDrawing, sprite } from '@art/drawings';
import { allPeople } from '@/ui/figures/figureTables';
import { personParts } from '@/ui/figures/personParts';
import { CHAPTER_MAPS } from './maps/chapterMaps';
import { checkTour } from './maps/checkTour';
import { MAP_SIZE, propsOn } from './maps/planMap';
import { PROPS } from './maps/props';
import { SQUARE, squareOf } from './maps/squares';

import.meta.glob('/src/**/*.figures.ts', { eager: true });

/** Who walks leaves these behind: a quarter as large as he is, as they fade at once. */
const AFTERIMAGE = { cut: [81, 75], scale: 0.225 } as const;
const FEET = [180, 312] as const;
/** Shown ten times as large, behind a map. */
const FAR: Pick<SpriteDrawing, 'size'> = { size: 64 };

function squaresOf(id: number, ground: string): [path: string, drawing: Cutting][] {
  const things = propsOn(id).map(({ prop, x, y }) => ({ prop, x, y, size: PROPS[prop] }));
  const rows = Math.ceil(MAP_SIZE.height / SQUARE);
  const columns = Math.ceil(MAP_SIZE.width / SQUARE);
  return Array.from({ length: rows * columns }, (_, index) => {
    const [row, column] = [Math.floor(index / columns), index % columns];
    const [left, top] = [column * SQUARE, row * SQUARE];
    const seen = things.filter(
      ({ x, y, size: [width, height] }) =>
        x < left + SQUARE && x + width > left && y < top + SQUARE && y + height > top,
    );
    const parts = [
      { drawing: sprite(`map/${ground}`), at: [0, 0] as const },
      ...seen.map(({ prop, x, y }) => ({ drawing: sprite(`map/${prop}`), at: [x - left, y - top] as const })),
    ];
    return [squareOf(id, row, column), { cut: [SQUARE, SQUARE], parts }];
  });
}

const maps = Object.entries(CHAPTER_MAPS);
for (const [id] of maps) checkTour(Number(id));

export default {
  icon: Object.fromEntries(
    allPeople().map(([id, person]) => [`canYin/${id}`, { ...AFTERIMAGE, parts: personParts(person, FEET) }]),
  ),
  spine: Object.fromEntries([
    ...maps.flatMap(([id, { ground }]) => squaresOf(Number(id), ground)),
    ...maps.map(([id, { ground }]) => [`ModelWarTiledMap/${id}_bg`, { sprite: `map/${ground}`, ...FAR }]),
  ]),
} satisfies PictureTable;
