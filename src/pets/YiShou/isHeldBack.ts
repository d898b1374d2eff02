import type { Table } from '@/tables/Tables';

const LEADERS = 6;

/** High levels wait until the first of the player's pets, whose levels are given, have come after. */
export function isHeldBack(level: number, levels: readonly number[], limits: Table<'ysdjxz_209'>): boolean {
  const needed = levelOfOthers(level, limits);
  return levels.slice(0, LEADERS).some((other) => other < needed);
}

/** Which level the others need before a pet of this one can go on. */
export function levelOfOthers(level: number, limits: Table<'ysdjxz_209'>): number {
  return Object.values(limits).findLast(({ ID }) => ID <= level)?.other_level ?? 0;
}
