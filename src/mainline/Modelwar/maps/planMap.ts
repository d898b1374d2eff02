import { rowIn } from '@/tables/rowIn';
import { CHAPTER_MAPS, TOUR } from './chapterMaps';
import { PROPS } from './props';
import { type Placed, scatter } from './scatter';
import { type Point, TileMap } from './TileMap';

const TILE = 50;
const COLUMNS = 51;
const ROWS = 61;
export const MAP_SIZE = { width: COLUMNS * TILE, height: ROWS * TILE };
/** Nobody walks along the very edge. */
const EDGE = 2;
/** Around the places of the tour. */
const CLEAR = { beside: 70, above: 40, below: 30 };

/** Monsters wait ahead of who comes along the tour. */
const GROUP = [
  [210, -50],
  [230, 110],
  [370, 30],
  [350, -150],
  [390, 190],
] as const;

/** What stands on a chapter's map. */
export function propsOn(id: number): Placed[] {
  const clear = [...locations(), ...monsters()].map(([, point]) => point);
  return scatter(
    rowIn(CHAPTER_MAPS, id),
    MAP_SIZE,
    (placed) => !clear.some((point) => covers(placed, point)),
  );
}

/** Whether somebody who stands there would be in a thing, or hidden by it. */
function covers({ prop, x, y }: Placed, point: Point): boolean {
  const [width, height] = PROPS[prop];
  return (
    point.x > x - CLEAR.beside &&
    point.x < x + width + CLEAR.beside &&
    point.y > y - CLEAR.above &&
    point.y < y + height + CLEAR.below
  );
}

function locations(): [name: string, point: Point][] {
  return TOUR.map(([x, y], index) => [`born${index}`, { x, y }]);
}

function monsters(): [name: string, point: Point][] {
  return TOUR.slice(1).flatMap(([x, y], index) => {
    const ahead = x >= (TOUR[index]?.[0] ?? 0) ? 1 : -1;
    return GROUP.map(([along, down], monster): [string, Point] => [
      `monster${index + 1}_${monster + 1}`,
      { x: x + ahead * along, y: y + down },
    ]);
  });
}

/** The map of a chapter, for who walks on it. */
export function planMap(id: number): TileMap {
  const props = propsOn(id);
  const isFree = (column: number, row: number) => {
    if (Math.min(column, row, COLUMNS - 1 - column, ROWS - 1 - row) < EDGE) return false;
    const middle = { x: (column + 0.5) * TILE, y: (row + 0.5) * TILE };
    return !props.some(({ prop, x, y }) => {
      const [width, height] = PROPS[prop];
      return middle.x > x && middle.x < x + width && middle.y > y && middle.y < y + height;
    });
  };
  const physicalLayer = Array.from({ length: ROWS }, (_, row) =>
    Array.from({ length: COLUMNS }, (_, column) => Number(isFree(column, row))),
  );
  return new TileMap({
    tile: TILE,
    layers: { physicalLayer },
    points: {
      startLocation: Object.fromEntries(locations()),
      monsterBorn: Object.fromEntries(monsters()),
    },
  });
}

/** The map at a path like "ModelWarTiledMap/1000". */
export function chapterMapAt(path: string): TileMap | undefined {
  const [, id = 0] = /^ModelWarTiledMap\/(\d+)$/.exec(path) ?? [];
  return CHAPTER_MAPS[Number(id)] && planMap(Number(id));
}
