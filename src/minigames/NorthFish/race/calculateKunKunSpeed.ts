/** Up to this growth each point counts the same. */
const YOUNG = 400;
/** Whose creature has grown so far runs at 5. */
const GROWN = 30_000;
const SLOWEST = 2;

/** How far a creature of this growth runs in a frame. */
export function calculateKunKunSpeed(growth: number): number {
  if (growth <= YOUNG) return 2.5 + 0.00135 * growth;
  const gain = (Math.log(GROWN) / Math.log(growth)) ** 6;
  const speed = Math.round(100 * (SLOWEST + (growth / 10_000) * gain)) / 100;
  return Number.isFinite(speed) ? speed : SLOWEST;
}
