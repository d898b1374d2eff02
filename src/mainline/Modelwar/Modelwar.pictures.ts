/*
 * Builds the picture table of this package: an afterimage icon for each person, and for each
 * chapter map its squares and a far view. Every map goes through checkTour() first, while the
 * module loads.
 */
import type { PictureTable } from '@art/drawings';
import { allPeople } from '@/ui/figures/figureTables';
import { personParts } from '@/ui/figures/personParts';
import { CHAPTER_MAPS } from './maps/chapterMaps';
import { checkTour } from './maps/checkTour';
import { drawFar, drawSquares } from './maps/drawSquares';
import { MAP_SIZE, propsOn } from './maps/planMap';

// Runs all figures modules for their side effect, which has to happen before allPeople() is called
// below.
import.meta.glob('/src/**/*.figures.ts', { eager: true });

/** Who walks leaves these behind: a quarter as large as he is, as they fade at once. */
const AFTERIMAGE = { cut: [81, 75], scale: 0.225 } as const;
const FEET = [180, 312] as const;
const maps = Object.entries(CHAPTER_MAPS);
for (const [id] of maps) checkTour(Number(id));

export default {
  icon: Object.fromEntries(
    allPeople().map(([id, person]) => [`canYin/${id}`, { ...AFTERIMAGE, parts: personParts(person, FEET) }]),
  ),
  spine: Object.fromEntries([
    ...maps.flatMap(([id, { ground }]) => drawSquares(id, ground, propsOn(Number(id)), MAP_SIZE)),
    ...maps.map(([id, { ground }]) => [`ModelWarTiledMap/${id}_bg`, drawFar(ground)]),
  ]),
} satisfies PictureTable;
