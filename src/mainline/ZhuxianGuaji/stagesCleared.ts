import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { Config } from '@/tables/Config';

/** How many stages of the whole main line the player has cleared. */
export function stagesCleared(): number {
  const { insId } = MainLineGuajiVo.gInst().getGuajiInfo();
  return insId ? (Config.zhuxian_601[insId]?.xuhao ?? 0) : 0;
}

/** How many are left up to this one. */
export function stagesUpTo(stage: number): number {
  return (Config.zhuxian_601[stage]?.xuhao ?? 0) - stagesCleared();
}
