/** Where the segments of a bar lie between the boxes that stand on it, of 1000. */
export interface Segments {
  readonly starts: readonly number[];
  readonly ends: readonly number[];
}

/** How far a bar is filled whose boxes open at these totals; it skips what each reached box covers. */
export function alongMilestones(total: number, goals: readonly number[], { starts, ends }: Segments): number {
  const ahead = goals.findIndex((goal) => goal > total);
  const place = ahead < 0 ? goals.length - 1 : ahead;
  const [passed = 0, next = 0] = [goals[place - 1], goals[place]];
  const [start = 0, end = 0] = [starts[place], ends[place]];
  return next > passed ? start + ((total - passed) / (next - passed)) * (end - start) : start;
}
