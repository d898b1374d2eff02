import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainSkinCtrl } from '@/player/MainSkin/MainSkinCtrl';
import { Config } from '@/tables/Config';

/** The model of the player's own figure: of the skin that he wears, or of his rank. */
export function playersFigure(): number {
  const { curModel } = MainSkinCtrl.gInst();
  if (curModel?.skinId) return MainSkinCtrl.gInst().getModelBySkin(curModel.skinId, curModel.star);
  return Config.jhrw_113[RoleCtrl.gInst().getRoleInfo()?.militaryRank ?? 1]?.gjmx ?? 0;
}
