/*
 * Subtracts and measures points; subtract returns a new point and changes neither argument.
 */
import { PosData } from './PosData';

export const TwVector = {
  subtract: (a: PosData, b: PosData): PosData => new PosData(a.x - b.x, a.y - b.y),
  getLength: ({ x, y }: PosData): number => Math.hypot(x, y),
};
