/*
 * Shows a pet as a figure that plays its walking animation, in the skin worn for its base id.
 */
import { EBonesActorDir, NBonesActNameGroup } from '@/core/enums/EntityConst';
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** One of the player's pets on its way to the west. */
export class RoadWalker extends component<typeof XiXingZhilu.RoadWalker>('XiXingZhilu', 'RoadWalker') {
  /**
   * The base id is all that is read; the skin is looked up on each call, so a changed one needs a
   * new setData.
   */
  setData({ base_id: id }: Pick<YiShouVo, 'base_id'>): void {
    const skinId = YiShouSkinCtrl.gInst().getWearSkinId(id);
    this.figure.setData({ id, skinId, animation: NBonesActNameGroup.Move, scaleX: EBonesActorDir.left });
  }
}
