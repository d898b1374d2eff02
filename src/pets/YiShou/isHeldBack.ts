import type { Table } from '@/tables/Tables';

const LEADERS = 6;

/** High levels wait until the first of the player's pets, whose levels are given, have come after. */
export function isHeldBack(level: number, levels: readonly number[], limits: Table<'ysdjxz_209'>): boolean {
  const limit = Object.values(limits).findLast(({ ID }) => ID <= level);
  return levels.slice(0, LEADERS).some((other) => other < (limit?.other_level ?? 0));
}
