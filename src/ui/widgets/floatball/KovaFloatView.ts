/*
 * Shows a single picture, whose address is read from the shared login parameters at each opening.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Common from '../Common.pkg';

/** Shows the picture that the account service gives with its float ball. */
@OrvaneViewReg(UIConstEnum.kova_float_ball, LayerType.tipsLayer)
export class KovaFloatView extends component<typeof Common.KovaFloatView>('Common', 'KovaFloatView') {
  /**
   * The url is set even without float data or a picture in it, so the one from an earlier opening
   * does not stay.
   */
  open(): void {
    this.bg.url = LoginParams.gInst().floatData?.float_pop_img ?? '';
  }
}
