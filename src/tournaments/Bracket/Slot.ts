import type { Pair } from '@/layer/layout';

/** A fighter's place in a bracket, and his way to where the match ends. */
export interface Slot {
  readonly at: Pair;
  readonly way: readonly Pair[];
}

export const slot = (at: Pair, ...way: Pair[]): Slot => ({ at, way });

/** The other half of a page is the same, turned round. */
export const mirrored = (half: readonly Slot[]): Slot[] =>
  half.map(({ at: [x, y], way }) => slot([720 - x, y], ...way.map(([a, b]) => [720 - a, b] as const)));
