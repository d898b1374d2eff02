import { CHART, materialOf } from '@/growth/LunarMasion/constellations';
import { KINDS } from '@/pets/YiShou/kinds';
import { rowIn } from '@/tables/rowIn';
import type { Beast } from '@/ui/figures/beasts/rigOf';

export interface Tower {
  readonly name: string;
  /** Whose pets are stronger here, and how it is called. */
  readonly camp: number;
  readonly campName: string;
  /** It is open on these days, Monday being 1. */
  readonly days: readonly [number, number];
  /** Holds every tenth floor. */
  readonly lord: Beast;
  /** What its floors bring for the constellations. */
  readonly material: number;
}

export const TOWERS: readonly Tower[] = [
  { name: '青龙塔', camp: 3, campName: '荒兽', days: [1, 4], lord: 'qinglong', material: materialOf(0) },
  { name: '白虎塔', camp: 4, campName: '古神', days: [2, 5], lord: 'baihu', material: materialOf(2) },
  { name: '朱雀塔', camp: 1, campName: '轩辕', days: [3, 6], lord: 'zhuque', material: materialOf(1) },
  { name: '玄武塔', camp: 2, campName: '九黎', days: [4, 7], lord: 'xuanwu', material: materialOf(3) },
  { name: '混沌塔', camp: 5, campName: '混沌', days: [5, 7], lord: 'hundun', material: CHART },
];

/** By its number from 1 on. */
export const towerOf = (type: number) => rowIn(TOWERS, type - 1);

export const FLOORS = 100;
const FLOORS_OF_A_LORD = 10;
const IDS_OF_A_TOWER = 100_000;

export const floorIdOf = (type: number, chapter: number) => IDS_OF_A_TOWER * type + chapter;

/** Who holds a floor: his name, what chooses his pets, and their level. */
export function keeperOf(type: number, chapter: number) {
  const { name, camp, lord } = towerOf(type);
  const own = KINDS.filter((kind) => kind.camp === camp);
  const isHighFloor = chapter % FLOORS_OF_A_LORD === 0;
  const guardian = isHighFloor ? own.find(({ beast }) => beast === lord) : own[chapter % own.length];
  return { name: `${name}守将`, seed: KINDS.findIndex(({ id }) => id === guardian?.id), level: chapter };
}

/** So much stronger are the pets of the tower's camp, in hundredths. */
export function campBonusAt(chapter: number): number {
  return 10 + 2 * Math.floor((chapter - 1) / FLOORS_OF_A_LORD);
}
