/** Values at evenly spread moments of a movement, or one that stays. */
export type Curve = number | readonly number[];

/** Between two moments a value changes evenly; beyond the first and the last it stays, unless the movement loops. */
export function valueAt(curve: Curve, moment: number, loops: boolean): number {
  if (typeof curve === 'number') return curve;
  const { length } = curve;
  const pick = (index: number): number =>
    curve[loops ? (index + length) % length : Math.min(length - 1, Math.max(0, index))] ?? 0;
  const from = Math.floor(moment);
  return pick(from) + (moment - from) * (pick(from + 1) - pick(from));
}

/** How many moments the curves have. */
export function lengthOf(curves: Readonly<Record<string, Curve>>): number {
  return Math.max(1, ...Object.values(curves).map((curve) => (typeof curve === 'number' ? 1 : curve.length)));
}
