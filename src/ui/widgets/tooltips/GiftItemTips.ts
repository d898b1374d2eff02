/*
 * Shows a pack with its choices and asks for the chosen one to be taken out. Opening hands the
 * pack to every part and then works out the height from the inside outwards. The button reads the
 * selection and the count from those parts when it is tapped.
 */
import type { ItemVo } from '@/core/items/ItemVo';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Tips from '../Tips.pkg';

const FOOT = 32;
/** The choices scroll when they don't fit on the screen. */
const MOST_HEIGHT = 560;

/** Explains a pack of which one thing is chosen, and opens it when it lies in the bag. */
@OrvaneViewReg(UIConstEnum.giftItemTips, LayerType.tipsLayer)
export class GiftItemTips extends component<typeof Tips.GiftItemTips>('Tips', 'GiftItemTips') {
  #vo: ItemVo | null = null;

  override onConstruct(): void {
    this.list.useComp.btnUse.on(UIEvent.CLICK, this.OnUse, this);
  }

  open(vo: ItemVo): void {
    this.#vo = vo;
    const { giftComp, numComp, useComp } = this.list;
    for (const part of [this.tipComp, giftComp, numComp, useComp]) part.setData(vo);
    // The choices are limited first, since the list and then the whole tooltip take their heights
    // from what is inside them.
    giftComp.fit(MOST_HEIGHT);
    this.list.fit();
    this.height = this.list.y + this.list.height + FOOT;
  }

  refresh(): void {
    const { list } = this.list.giftComp;
    // Remembered because open() fills the choices anew; it is put back afterwards.
    const { selectedIndex } = list;
    if (this.#vo) this.open(this.#vo);
    list.selectedIndex = selectedIndex;
  }

  OnUse(): void {
    const { giftComp, numComp } = this.list;
    const index = giftComp.list.selectedIndex;
    // A negative index means that nothing is selected: the player gets a hint and the tooltip
    // stays open.
    if (index < 0) {
      ViewMgr.gInst().showTips('请选择奖励');
      return;
    }
    findInstance('BagCtrl')?.CG205(Number(this.#vo?.id), numComp.count, index);
    ViewMgr.close(UIConstEnum.giftItemTips);
  }
}
