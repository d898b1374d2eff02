import { SPIRITS } from '@/growth/YaoLing/spirits';

interface Realm {
  readonly name: string;
  /** On which days of the week it is open, Sunday being 7. */
  readonly days: readonly number[];
}

/** One for each element of the spirits, and for each camp of the pets. */
export const REALMS: readonly Realm[] = [
  { name: '离火', days: [1, 4, 7] },
  { name: '沧水', days: [2, 5, 7] },
  { name: '惊雷', days: [3, 6] },
  { name: '清风', days: [6, 7] },
];

export const spiritsOf = (realm: number) => SPIRITS.filter(({ element }) => element === realm);

export const LEVELS = 40;

/** The item that pictures what fights cost. */
export const STAMINA = 271_001;

export const stageOf = (spirit: number, level: number) => 100 * spirit + level;
