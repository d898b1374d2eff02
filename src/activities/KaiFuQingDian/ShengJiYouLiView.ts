/*
 * Lists the level gifts with the claimed ones at the end. The shengji_youli message runs draw,
 * which reads the claims afresh from the controller and hands each row its gift and the activity's
 * id.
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

/** Gifts for levels, while the copies for all players last. */
@panel(UIConstEnum.shengji_youli)
export class ShengJiYouLiView extends component<typeof KaiFuQingDian.ShengJiYouLiView, EventPanel>(
  'KaiFuQingDian',
  'ShengJiYouLiView',
  EventPanel,
) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.shengji_youli, this.draw, this);
  }

  override draw(): void {
    const { levelData = [] } = KaiFuQingDianCtrl.gInst();
    // A missing levelData counts as no claims. With gifts 1 and 2 claimed, the order is 3, 4, 5,
    // 6, 1, 2.
    const gifts = claimedLast(Config.sjyl_241, ({ bh }) => levelData.includes(bh));
    this.list.show(gifts, (row, gift) => row.setData(gift, this.activity.cfgId));
  }
}
