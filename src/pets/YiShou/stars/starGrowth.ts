import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from '../constants';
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
const LAST_IMMORTAL_STAR = 20;

/** What the next raise takes hangs on it: the stars of a pet, or the stage of a chaos pet. */
export function rankOf(pet: YiShouVo): number {
  return pet.isHunDun() ? pet.hy_lv : pet.star;
}

export function isOnImmortalWay({ star }: YiShouVo): boolean {
  return star >= CommonUtils.getConstNum(Constant.FirstImmortalStar);
}

export function starGrowthOf(pet: YiShouVo): StarGrowth {
  if (pet.star >= pet.cfgMaxStar) return StarGrowth.Over;
  if (!isOnImmortalWay(pet)) return StarGrowth.Early;
  return pet.star > LAST_IMMORTAL_STAR ? StarGrowth.Late : StarGrowth.Immortal;
}
