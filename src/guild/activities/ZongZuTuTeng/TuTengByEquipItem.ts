/*
 * Draws one jade in the list of TuTengByEquipView, with a button to wear it or to take it off.
 * Both buttons go through #setIn, which setData binds to the totem and the slot kind of the jade;
 * it sends the request and closes the chooser at once, without waiting for the answer.
 */
import { component } from '@/layer/layout/component';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as pkg from './ZongZuTuTeng.pkg';
import { ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/** A jade that fits a slot, or the one in it. */
export class TuTengByEquipItem extends component<typeof pkg.TuTengByEquipItem>(
  'ZongZuTuTeng',
  'TuTengByEquipItem',
) {
  /**
   * Does nothing until setData has told the row its totem.
   */
  #setIn = (_jade: number) => {};

  override onConstruct(): void {
    // Jade 0 stands for an empty slot, so setting it in takes the present one off.
    this.takeOffBtn.onClick(() => this.#setIn(0));
  }

  setData(totem: number, { gem, type, name, colour, tips }: Row<'zzttby_217'>, isWorn: boolean): void {
    // A worn jade does not lie in the bag, so its item is made up from the id; the others use the
    // real bag item.
    this.stateCtrl.selectedPage = isWorn ? 'worn' : 'bag';
    // What lies in the bag can be composed from its tooltip.
    this.grid.setData(isWorn ? CommonUtils.makeItemVo(1, gem, 1) : BagCtrl.gInst().getItemVoById(gem));
    this.nameLb.text = name;
    this.nameLb.color = ColorUtil.ofQuality(colour);
    this.contentLb.text = tips;
    this.wearBtn.onClick(() => this.#setIn(gem));
    this.#setIn = (jade) => {
      ZongZuTuTengCtrl.gInst().CS_30181(totem, type, jade);
      ViewMgr.close(UIConstEnum.zongzu_tuteng_baoyu_equip);
    };
  }
}
