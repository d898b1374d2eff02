import { MathUtils } from '@/core/utils/MathUtils';

export type Span = readonly [least: number, most: number];

/** A whole number, both ends included. */
export function between([least, most]: Span): number {
  return MathUtils.randomInt(Math.ceil(least), Math.floor(most) + 1);
}
