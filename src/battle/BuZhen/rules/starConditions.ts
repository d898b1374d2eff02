import type { Row } from '@/tables/Config';

export type StarCondition = Row<'zlsx_222'>;

/** Whom a condition counts. */
type Counted = Pick<Row<'yishou_209'>, 'zhenying' | 'zhiye'>;

/** Kinds of conditions that a formation meets: so many pets of a camp or of a class. */
export enum StarKind {
  CampAtLeast = 3,
  ClassAtLeast = 5,
  CampAtMost = 6,
  ClassAtMost = 7,
}

export const LOWER_LIMITS: readonly number[] = [StarKind.CampAtLeast, StarKind.ClassAtLeast];
export const UPPER_LIMITS: readonly number[] = [StarKind.CampAtMost, StarKind.ClassAtMost];
const OF_CAMPS: readonly number[] = [StarKind.CampAtLeast, StarKind.CampAtMost];
/** Only the battle shows whether these are met. */
const OF_BATTLES: readonly number[] = [1, 2, 4];

export function concerns({ tjlx, cs: [target] }: StarCondition, pet: Counted | undefined): boolean {
  return target === (OF_CAMPS.includes(tjlx) ? pet?.zhenying : pet?.zhiye);
}

/** Whether a team meets it, as far as that can be seen before the battle. */
export function isMetBy(condition: StarCondition, team: readonly (Counted | undefined)[]): boolean {
  const { tjlx, cs } = condition;
  const count = team.filter((pet) => concerns(condition, pet)).length;
  if (LOWER_LIMITS.includes(tjlx)) return count >= cs[1];
  if (UPPER_LIMITS.includes(tjlx)) return count <= cs[1];
  return OF_BATTLES.includes(tjlx);
}
