import { TableUtil } from '@/core/utils/TableUtil';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';

const CORE = 1;
const BEST_GRADE = 4;

/** The kinds of a result, the best first. */
export function getTopCardInfo(ids: readonly number[]): Row<'yishou_209'>[] {
  const rows = ids.flatMap((id) => Config.yishou_209[id] ?? []);
  return TableUtil.sortByMap(rows, [
    { key: 'hexin', asc: true },
    { key: 'qiangdu', asc: true },
    { key: 'ID' },
  ]);
}

/** The pet that stands for a result. */
export function topPet(ids: readonly number[]): YiShouVo | undefined {
  const [best] = getTopCardInfo(ids);
  return best && YiShouVo.create(best.ID);
}

/** A result with such a pet is not given up without asking. */
export function hasBestCore(ids: readonly number[]): boolean {
  return getTopCardInfo(ids).some(({ hexin, qiangdu }) => hexin === CORE && qiangdu === BEST_GRADE);
}
