/*
 * Lists the new-server offers, with those used up at the end. The xinfu_tehui message runs draw,
 * which takes the counts from the controller and passes each row its offer and the activity's id.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { EventPanel } from '../container/EventPanel';
import { claimedLast } from './claimedLast';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

/** Offers for the first days of a server, free ones and bought ones. */
@panel(UIConstEnum.xinfu_tehui)
export class XinFuTeHuiView extends component<typeof KaiFuQingDian.XinFuTeHuiView, EventPanel>(
  'KaiFuQingDian',
  'XinFuTeHuiView',
  EventPanel,
) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xinfu_tehui, this.draw, this);
  }

  override draw(): void {
    const { thData } = KaiFuQingDianCtrl.gInst();
    // This must agree with the row's own test for 'soldOut': a limit of 3 with 3 taken is over,
    // with 2 it is not.
    const offers = claimedLast(Config.xfth_240, ({ bh, gmcs }) => gmcs <= (thData.get(bh) ?? 0));
    this.list.show(offers, (row, offer) => row.setData(offer, this.activity.cfgId));
  }
}
