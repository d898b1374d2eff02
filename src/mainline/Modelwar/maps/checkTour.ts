import { ModelwarAStar } from '../ModelwarAStar';
import { TOUR } from './chapterMaps';
import { planMap } from './planMap';

/** A place without a way to it would end the tour without a word: the build stops instead. */
export function checkTour(map: number): void {
  const finder = new ModelwarAStar();
  finder.initMap(planMap(map));
  TOUR.forEach(([x, y], index) => {
    const [nextX, nextY] = TOUR[(index + 1) % TOUR.length] ?? [x, y];
    const way = finder.findPath({ x, y }, { x: nextX, y: nextY });
    if (!way) throw new Error(`Map ${map} has no way on from its place ${index}`);
  });
}
