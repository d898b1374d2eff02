import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PLAYER } from './ModelwarRole';
import { playersFigure } from './playersFigure';

/** Up to this stage a pet walks. */
const PET_STAGE = 101212;
const PET = 100004;
/** The role names no pet. */
const NO_PET = 1;

/** The number of who walks over the map, and the model. */
export function whoWalks(): { readonly id: number; readonly model: number } {
  const { gid = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  if (MainLineGuajiVo.gInst().getCurGuankaId() <= CommonUtils.getConstNum(PET_STAGE)) {
    const pet = gid > NO_PET ? gid : CommonUtils.getConstNum(PET);
    return { id: pet, model: pet };
  }
  return { id: PLAYER, model: playersFigure() };
}
