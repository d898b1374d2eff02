import type { Boon } from './blessings';

/** What the ground of a stage does for the pets on its marked seats. */
interface Terrain extends Boon {
  readonly words: string;
  readonly seats: readonly number[];
}

const TERRAINS: readonly Terrain[] = [
  { words: '前排攻击提高20%', seats: [1, 2, 3], attack: 1.2 },
  { words: '后排攻击提高20%', seats: [4, 5, 6], attack: 1.2 },
  { words: '中路防御提高50%', seats: [2, 5], defence: 1.5 },
  { words: '前排防御提高30%', seats: [1, 2, 3], defence: 1.3 },
  { words: '上路攻击提高30%', seats: [1, 4], attack: 1.3 },
];

export function terrainOf(stage: number): Terrain {
  return TERRAINS[(stage - 1) % TERRAINS.length] as Terrain;
}
