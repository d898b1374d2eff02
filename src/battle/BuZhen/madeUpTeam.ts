import { KINDS } from '@/pets/YiShou/kinds';
import type { PositionStruct } from '@/protocol/structs';
import { MASTERS } from './masters';
import { POSITIONS } from './positions';
import { usualPower } from './usualAttributes';

/** Has no divisor in common with the number of kinds, so that no kind comes twice. */
const STRIDE = 11;
const LEVELS_A_STAR = 12;

/** Who waits where no player does. The same seed brings the same team. */
export function madeUpName(seed: number): string {
  return MASTERS[seed % MASTERS.length]?.[0] ?? '';
}

export function madeUpTeam(seed: number, level: number): PositionStruct[] {
  return POSITIONS.map((position, index) => {
    const { id = 0 } = KINDS[(seed + index * STRIDE) % KINDS.length] ?? {};
    const ownLevel = Math.max(1, level - 3 * ((seed + index) % 3));
    const star = 1 + Math.floor(ownLevel / LEVELS_A_STAR);
    const feature = { star, level: ownLevel, skin: 0, skinStar: 0 };
    return { position, general: id, generalOnlyKey: 0, feature };
  });
}

/** How strong such a team is. */
export function madeUpPower({ seed, level }: { readonly seed: number; readonly level: number }): number {
  return usualPower(madeUpTeam(seed, level));
}
