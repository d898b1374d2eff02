/*
 * Shows the picture handed over on opening. The dialog passes the one its own loader holds, so no
 * address is needed here and the caller must have the picture first.
 */
import { component } from '@/layer/layout/component';
import type { Picture } from '@/layer/pictures/Picture';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as VipService from './VipService.pkg';

/** The same picture, large enough to be scanned. */
@OrvaneViewReg(UIConstEnum.vip_service_pop, LayerType.tipsLayer)
export class VipServicePop extends component<typeof VipService.VipServicePop>('VipService', 'VipServicePop') {
  open(picture: Picture): void {
    this.photo.picture = picture;
  }
}
