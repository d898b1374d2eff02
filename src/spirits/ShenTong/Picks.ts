/** How many are taken of each stack, by the id of its item. */
export type Picks = ReadonlyMap<number, number>;

export function pickedIn(picks: Picks): number {
  return [...picks.values()].reduce((sum, count) => sum + count, 0);
}
