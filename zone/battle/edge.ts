import type { Unit } from './Unit';

/** Special attributes of a pet, each with the one of its opponent that works against it. */
export const SPECIALS = {
  critical: [205, 206],
  dodge: [208, 207],
  might: [401, 402],
  criticalMight: [403, 404],
} as const;

const WHOLE = 10_000;
/** No attribute decides a battle alone. */
const MOST = 0.5;

/** By what share of the whole a unit outdoes another. Artefacts have no attributes. */
export function edge(special: keyof typeof SPECIALS, own: Unit | null, other: Unit | null): number {
  const [attribute, against] = SPECIALS[special];
  const more = (own?.warrior.specials?.get(attribute) ?? 0) - (other?.warrior.specials?.get(against) ?? 0);
  return Math.max(-MOST, Math.min(MOST, more / WHOLE));
}
