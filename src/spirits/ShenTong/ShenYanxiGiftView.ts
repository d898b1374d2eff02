/*
 * Lists the packs of styxlb_266 with the number bought of each, and sends CS_31915 for the one
 * that is picked. It keeps no state of its own: opening it and both update messages run the same
 * #draw, which reads the counts from ShenTongCtrl again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';

/** Packs for who studies; those that are sold out stand at the end. */
@OrvaneViewReg(UIConstEnum.shenYanxi_gift, LayerType.tipsLayer)
export class ShenYanxiGiftView extends component<typeof ShenTong.ShenYanxiGiftView>(
  'ShenTong',
  'ShenYanxiGiftView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.shen_yanxi_gift_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.shen_yanxi_update, this.#draw, this);
  }

  #draw(): void {
    const store = ShenTongCtrl.gInst();
    // An arrow keeps store as the receiver; boughtOf handed over bare would lose its this.
    const bought = (id: number) => store.boughtOf(id);
    showPacks(this.list, Object.values(Config.styxlb_266), bought, (id) => store.CS_31915(id));
  }
}
