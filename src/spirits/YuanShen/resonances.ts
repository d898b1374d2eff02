/*
 * Turns the short rows of `GROUPS` into resonances once, when the module loads. The spirits of a
 * group are those of its quality whose creature it names, and their ids follow the order of
 * `SPIRITS`, not that of the row.
 */
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import type { CreatureName } from './creatures';
import { SPIRITS } from './spirits';

interface Resonance {
  readonly spirits: readonly number[];
  /** The tab on which it stands: one for each quality. */
  readonly tab: number;
  readonly attribute: number;
}

const GROUPS: readonly (readonly [quality: number, attribute: number, ...creatures: CreatureName[]])[] = [
  [3, LIFE, 'fox', 'hare', 'crane'],
  [3, ATTACK, 'flame', 'crow', 'drum'],
  [3, ARMOUR, 'snake', 'owl'],
  [3, WARD, 'koi', 'lotus'],
  [4, ATTACK, 'flame', 'fox'],
  [4, LIFE, 'cicada', 'tortoise', 'drum'],
  [5, ATTACK, 'owl', 'snake', 'crane'],
  [5, WARD, 'hare', 'koi'],
  [6, LIFE, 'lotus', 'cicada', 'tortoise'],
  [6, ATTACK, 'crow', 'fox'],
];

/**
 * The quality that stands on tab 1: quality 3 gives 3 - 3 + 1 = 1, and quality 6 gives 4.
 */
const FIRST_QUALITY = 3;

/** Spirits that strengthen each other. */
export const RESONANCES: readonly Resonance[] = GROUPS.map(([quality, attribute, ...creatures]) => ({
  attribute,
  tab: quality - FIRST_QUALITY + 1,
  spirits: SPIRITS.filter((one) => one.quality === quality && creatures.includes(one.creature)).map(
    ({ id }) => id,
  ),
}));
