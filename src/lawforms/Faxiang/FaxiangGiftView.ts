/*
 * Lists the packs of fxlb_618 with the number of times each was bought, and rebuilds that list at
 * opening and on either of two events.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';

/** Packs for who draws. */
@OrvaneViewReg(UIConstEnum.faxiang_ganwu_gift, LayerType.tipsLayer)
export class FaxiangGiftView extends component<typeof Faxiang.FaxiangGiftView>('Faxiang', 'FaxiangGiftView') {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_gift, this.#draw, this);
    GameWorld.control.register(on, MsgType.faxian_up, this.#draw, this);
  }

  #draw(): void {
    const store = FaxiangCtrl.gInst();
    // As long as SC_10450Data is not there the chain yields undefined and the map is empty, so
    // bought answers 0 for every pack, just as it does for a single pack that LawFromGiftInfo does
    // not mention.
    const counts = new Map(store.SC_10450Data?.LawFromGiftInfo.map(({ giftId, buyNum }) => [giftId, buyNum]));
    const bought = (id: number) => counts.get(id) ?? 0;
    showPacks(this.list, Object.values(Config.fxlb_618), bought, (id) => store.CS_10455(id));
  }
}
