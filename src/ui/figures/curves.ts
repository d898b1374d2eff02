import type { Curve } from '@/layer/skeleton/SkeletonData';

/**
 * The value of a movement's curve at a moment, counted in poses: a curve that passes all poses without a corner. Beyond
 * the first and the last it stays, unless the movement loops.
 */
export function valueAt(curve: Curve, moment: number, loops: boolean): number {
  if (typeof curve === 'number') return curve;
  const { length } = curve;
  const pick = (index: number): number =>
    curve[loops ? (index + length) % length : Math.min(length - 1, Math.max(0, index))] ?? 0;
  const index = Math.floor(moment);
  const [before, from, to, after] = [pick(index - 1), pick(index), pick(index + 1), pick(index + 2)];
  return smooth(before, from, to, after, moment - index);
}

/** How many poses the curves have. */
export function lengthOf(curves: Readonly<Record<string, Curve>>): number {
  return Math.max(1, ...Object.values(curves).map((curve) => (typeof curve === 'number' ? 1 : curve.length)));
}

function smooth(before: number, from: number, to: number, after: number, share: number): number {
  const leave = (to - before) / 2;
  const arrive = (after - from) / 2;
  const way = from - to;
  return (
    from + share * (leave + share * (-3 * way - 2 * leave - arrive + share * (2 * way + leave + arrive)))
  );
}
