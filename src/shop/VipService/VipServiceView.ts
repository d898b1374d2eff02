/*
 * Loads the picture whose address the controller holds, and opens it larger on a click. The click
 * is bound once at construction, while the address is read at each opening, so a newer answer
 * shows the next time.
 */
import { MainManager } from '@/core/start/MainManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as VipService from './VipService.pkg';
import { VipServiceCtrl } from './VipServiceCtrl';

/** The code by which the player reaches a contact of his own. */
@OrvaneViewReg(UIConstEnum.vip_service, LayerType.tipsLayer)
export class VipServiceView extends component<typeof VipService.VipServiceView>(
  'VipService',
  'VipServiceView',
) {
  override onConstruct(): void {
    this.photo.on(UIEvent.CLICK, this.#enlarge, this);
  }

  open(): void {
    const { photo = '' } = VipServiceCtrl.gInst().panel_data;
    MainManager.gInst().resManager.loadRemoteRes(photo, (_, picture) => {
      // Set even when loading failed, so a picture from an earlier opening doesn't stay.
      this.photo.picture = picture;
      if (!picture) console.warn('客服图片加载失败', photo);
    });
  }

  #enlarge(): void {
    // A click does nothing until a picture has arrived.
    if (this.photo.picture) ViewMgr.open(UIConstEnum.vip_service_pop, this.photo.picture);
  }
}
