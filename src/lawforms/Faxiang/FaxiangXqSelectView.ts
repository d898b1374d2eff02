/*
 * Offers the owned runes that fit one slot of a form. Opening keeps the slot, and every draw works
 * from it and from the current bag. Messages about forms or items draw the list again, so it
 * follows what was just inlaid.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { ownedRunes } from './runes';

interface Slot {
  readonly pos: number;
  readonly fxid: number;
}

/** Chooses a rune for a slot of a law form. */
@OrvaneViewReg(UIConstEnum.faxiang_xqSelect, LayerType.tipsLayer)
export class FaxiangXqSelectView extends component<typeof Faxiang.FaxiangXqSelectView>(
  'Faxiang',
  'FaxiangXqSelectView',
) {
  #slot!: Slot;

  open(slot: Slot): void {
    this.#slot = slot;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.faxian_up, MsgType.msg_bag_item_update])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  #draw(): void {
    const { pos, fxid } = this.#slot;
    const slots = FaxiangCtrl.gInst().faxiangInfo?.[fxid]?.lawFromPosDaoInfo;
    const inlaid = slots?.find((slot) => slot.pos === pos)?.itemId;
    // The rune already in the slot is left out by its item id, so further ones of the same kind
    // are not offered either.
    const runes = ownedRunes().filter(({ id = 0 }) => id !== inlaid && Config.fxdw_618[id]?.part === pos);
    // Without runes this is -Infinity, which is never compared because there are no rows.
    const best = Math.max(...runes.map(({ quality }) => quality));
    this.list.show(runes, (row, rune) => {
      row.setData(rune, fxid, pos);
      // Several runes can share the best quality, and then each of them is marked.
      row.chuanBtn.selected = rune.quality === best;
    });
    this.emptyTip.visible = !runes.length;
  }
}
