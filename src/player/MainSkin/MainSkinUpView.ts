/*
 * Turns the raising window of YiShouSkin into the player's own; the base class keeps its work, and
 * only the request goes elsewhere.
 */
import { component } from '@/layer/layout/component';
import { YiShouSkinLockView } from '@/pets/YiShouSkin/YiShouSkinLockView';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as MainSkin from './MainSkin.pkg';
import { MainSkinCtrl } from './MainSkinCtrl';

/** Unlocks a skin of the player, or raises its star. */
@OrvaneViewReg(UIConstEnum.main_skin_star, LayerType.tipsLayer)
export class MainSkinUpView extends component<typeof MainSkin.MainSkinUpView, YiShouSkinLockView>(
  'MainSkin',
  'MainSkinUpView',
  YiShouSkinLockView,
) {
  /**
   * Sends the request and changes nothing yet; the new star comes with SC_31932, after which
   * main_skin_update is sent.
   */
  protected override raise(skinId: number): void {
    MainSkinCtrl.gInst().CS_31931(skinId);
  }
}
