import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';

interface PictorialRow {
  readonly pets: readonly YiShouVo[];
  /** Only with the first row of a grade, else 0. */
  readonly grade: number;
}

const PER_ROW = 4;

/** The kinds that the pictorial lists today, of one camp or all for 0: the highest grade first. */
export function listedKinds(camp: number): YiShouVo[] {
  const today = GlobalCtrl.gInst().openDays;
  const kinds = YiShouCtrl.gInst().getYsCfgVoData();
  return kinds
    .filter(({ cfg, realm }) => cfg && cfg.day <= today && (!camp || realm === camp))
    .sort((a, b) => gradeOf(b) - gradeOf(a) || a.base_id - b.base_id);
}

export function pictorialRows(camp: number): PictorialRow[] {
  const listed = listedKinds(camp);
  return [...new Set(listed.map(gradeOf))].flatMap((grade) => {
    const kinds = listed.filter((kind) => gradeOf(kind) === grade);
    return Array.from({ length: Math.ceil(kinds.length / PER_ROW) }, (_, row) => ({
      pets: kinds.slice(row * PER_ROW, (row + 1) * PER_ROW),
      grade: row ? 0 : grade,
    }));
  });
}

function gradeOf({ cfg }: YiShouVo): number {
  return cfg?.qiangdu ?? 0;
}
