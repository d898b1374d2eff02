/*
 * Draws one seat of a lineup with its pet, or clears it if there is none. The mark of a core pet
 * is set apart through setCore, and setData leaves it as it was, so a seat that changes hands
 * needs both calls.
 */
import { EBonesActorDir } from '@/core/enums/EntityConst';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as GongLue from './GongLue.pkg';

const SIZE = 0.6;

export class EmbattleItem extends component<typeof GongLue.EmbattleItem>(
  'GongLue',
  'EmbattleItem',
  UIButton,
) {
  setData(pet: YiShouVo | undefined, isMirrored = false): void {
    this.msgGroup.visible = Boolean(pet);
    if (!pet) {
      this.roleSp.removeModel();
      return;
    }
    // The direction goes into the width alone, so a mirrored figure keeps its height.
    const scaleX = SIZE * (isMirrored ? EBonesActorDir.left : EBonesActorDir.right);
    this.roleSp.setData({ id: pet.base_id, scaleX, scaleY: SIZE });
    this.campImg.url = CommonManager.getCommonUrl(`camp${pet.realm}`) ?? '';
    this.labName.text = pet.cfg?.name;
  }

  setCore(isCore: boolean): void {
    this.coreImg.visible = isCore;
  }
}
