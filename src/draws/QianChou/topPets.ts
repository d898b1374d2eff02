import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { FiveQianChouVo } from './FiveQianChouVo';

const CORE = 1;
const BEST_GRADE = 4;

/** The pet that stands for a result. */
export function topPet(ids: readonly number[]): YiShouVo | undefined {
  const [best] = FiveQianChouVo.gInst().getTopCardInfo(ids);
  return best && YiShouVo.create(best.ID);
}

/** A result with such a pet is not given up without asking. */
export function hasBestCore(ids: readonly number[]): boolean {
  return FiveQianChouVo.gInst()
    .getTopCardInfo(ids)
    .some(({ hexin, qiangdu }) => hexin === CORE && qiangdu === BEST_GRADE);
}
