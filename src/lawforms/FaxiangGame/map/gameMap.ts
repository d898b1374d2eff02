/*
 * Builds the game's one map from constants: 41 by 57 tiles of 50 pixels, so 2050 by 2850 in all,
 * with places for the hero, the monsters and the energy. gameMapAt turns the lists of places into
 * the named points and areas of a TileMap. The exported counts come from the same lists, so a
 * place that is added raises its count too.
 */
import { scatter } from '@/mainline/Modelwar/maps/scatter';
import { type Area, type Point, TileMap } from '@/mainline/Modelwar/maps/TileMap';

export const GAME_MAP = 100;
export const GROUND = 'meadow';
const TILE = 50;
const [COLUMNS, ROWS] = [41, 57];
export const SIZE = { width: COLUMNS * TILE, height: ROWS * TILE };

/** Energy appears around these places. */
export const CENTRES: readonly Point[] = [
  { x: 1060, y: 880 },
  { x: 770, y: 1380 },
  { x: 750, y: 2220 },
  { x: 1500, y: 2300 },
  { x: 480, y: 1950 },
  { x: 1640, y: 1660 },
];
const AROUND = 340;

const STARTS: readonly Point[] = [
  { x: 1000, y: 1150 },
  { x: 700, y: 1700 },
  { x: 1250, y: 1900 },
  { x: 1400, y: 1350 },
];
export const BIRTH_PLACES = STARTS.length;

const MONSTERS = [360, 900, 1480].flatMap((x) => [460, 980, 1540, 2080, 2540].map((y) => ({ x, y })));
export const MONSTER_PLACES = MONSTERS.length;

/** Low things alone: the hero walks over them. */
export const THINGS = scatter({ props: ['mushrooms', 'stump', 'rock'], seed: 11 }, SIZE, () => true);

/**
 * The number in the key starts at first: born0 to born3, monster1 to monster15, lingqi1 to
 * lingqi6.
 */
const named = <T>(name: string, first: number, places: readonly T[]): Record<string, T> =>
  Object.fromEntries(places.map((place, index) => [`${name}${first + index}`, place]));

/**
 * The corners are the middles of the box's sides, so the area is a diamond. The centre 1060/880
 * gives a box from 720/540 that is 680 wide and high.
 */
function areaAround({ x, y }: Point): Area {
  const [left, top, right, bottom] = [x - AROUND, y - AROUND, x + AROUND, y + AROUND];
  return {
    x: left,
    y: top,
    width: 2 * AROUND,
    height: 2 * AROUND,
    corners: [
      { x, y: top },
      { x: right, y },
      { x, y: bottom },
      { x: left, y },
    ],
  };
}

/** The map at its path; undefined for all others. */
export function gameMapAt(path: string): TileMap | undefined {
  if (path !== `ModelWarTiledMap/${GAME_MAP}`) return undefined;
  return new TileMap({
    tile: TILE,
    layers: { physicalLayer: Array.from({ length: ROWS }, () => Array<number>(COLUMNS).fill(1)) },
    points: {
      startLocation: named('born', 0, STARTS),
      monsterBorn: named('monster', 1, MONSTERS),
    },
    areas: { lingqi: named('lingqi', 1, CENTRES.map(areaAround)) },
  });
}
