/*
 * Shows the age notice on the tips layer; its one control closes it. The view keeps no state and
 * takes no data on opening, so its wording is not set here.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Login from '../Login.pkg';

/** Tells who may play the game, and how much. */
@OrvaneViewReg(UIConstEnum.login_age, LayerType.tipsLayer)
export class ViewLoginAge extends component<typeof Login.ViewLoginAge>('Login', 'ViewLoginAge') {
  override onConstruct(): void {
    this.okBt.on(UIEvent.CLICK, () => ViewMgr.close(UIConstEnum.login_age));
  }
}
