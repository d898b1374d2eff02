/** The value, or the end of the range that it lies beyond. */
export function within(value: number, [least, most]: readonly [number, number]): number {
  return Math.max(least, Math.min(most, value));
}
