import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { YiShouVo } from '../YiShouVo';

/** How a pet comes to its next star. The star page follows these numbers. */
export enum StarGrowth {
  Early,
  /** In four steps of its own. */
  Immortal,
  Late,
  Over,
}

export const IMMORTAL_STEPS = [1, 2, 3, 4];
/** The first star from which immortal steps lead on. */
const FIRST_IMMORTAL_STAR = 101006;
const LAST_IMMORTAL_STAR = 20;

export function isOnImmortalWay({ star }: YiShouVo): boolean {
  return star >= CommonUtils.getConstNum(FIRST_IMMORTAL_STAR);
}

export function starGrowthOf(pet: YiShouVo): StarGrowth {
  if (pet.star >= pet.cfgMaxStar) return StarGrowth.Over;
  if (!isOnImmortalWay(pet)) return StarGrowth.Early;
  return pet.star > LAST_IMMORTAL_STAR ? StarGrowth.Late : StarGrowth.Immortal;
}
