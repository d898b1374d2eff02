/*
 * Runs the jade page: it asks for past purchases once, when it is built, and draws itself when
 * opened and whenever purchases or VIP progress change. Products come from the table, and each row
 * fills itself.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { showVipProgress } from '@/player/Vip/showVipProgress';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as Recharge from './Recharge.pkg';
import { RechargeCtrl } from './RechargeCtrl';

/** Sells jade for money, and shows how near the next VIP level is. */
@panel(UIConstEnum.recharge)
export class RechargeView extends component<typeof Recharge.RechargeView>('Recharge', 'RechargeView') {
  override onConstruct(): void {
    RechargeCtrl.gInst().CS_137();
  }

  /**
   * Draws at once with what is known; a later answer arrives as an event and draws again.
   */
  open(): void {
    showScenery(this, UIConstEnum.recharge);
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  /**
   * Both calls pass the same function and the same `this`, so what was registered can be found
   * again when `on` is false.
   */
  registerEvent(on: boolean): void {
    for (const event of [MsgType.recharge_update, MsgType.vip_update, MsgType.vip_level_update])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  #draw(): void {
    showVipProgress(this);
    const products = DBRecord.fetchKvs('chongzhi_602', { type: 0 });
    this.list.show(products, (row, product, index) => row.setData(product, index));
  }
}
