import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { BuzhenVo } from './BuzhenVo';

/** With so many stars a pet has its bond without the others. */
const STARS = 15;

/** Whether a pet's bond counts in the formation that is being edited. */
export function hasBond({ base_id, star }: YiShouVo): boolean {
  const kinds = YiShouCtrl.gInst().getJiBanCfgById(base_id)?.gouc[0];
  if (!kinds) return false;
  const seated = Object.values(BuzhenVo.gInst().getSelfBuzheninfo()).map(
    ({ yishouInfo }) => yishouInfo.base_id,
  );
  return star >= STARS || kinds.every((kind) => seated.includes(kind));
}
