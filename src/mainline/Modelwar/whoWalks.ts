import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainSkinCtrl } from '@/player/MainSkin/MainSkinCtrl';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PLAYER } from './ModelwarRole';

/** Up to this stage a pet walks. */
const PET_STAGE = 101212;
const PET = 100004;
/** The role names no pet. */
const NO_PET = 1;

/** The number of who walks over the map, and the model. */
export function whoWalks(): { readonly id: number; readonly model: number } {
  const { gid = 0, militaryRank = 1 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  if (MainLineGuajiVo.gInst().getCurGuankaId() <= CommonUtils.getConstNum(PET_STAGE)) {
    const pet = gid > NO_PET ? gid : CommonUtils.getConstNum(PET);
    return { id: pet, model: pet };
  }
  const { curModel } = MainSkinCtrl.gInst();
  const model = curModel?.skinId
    ? MainSkinCtrl.gInst().getModelBySkin(curModel.skinId, curModel.star)
    : (Config.jhrw_113[militaryRank]?.gjmx ?? 0);
  return { id: PLAYER, model };
}
