/** Counts for a report. */
export function largestFirst(counts: ReadonlyMap<string, number>): [name: string, count: number][] {
  return [...counts].sort(([, a], [, b]) => b - a);
}
