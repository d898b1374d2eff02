/*
 * Shows an item or a piece of equipment in a tooltip made of parts, with buttons for details, for
 * use and for testing. Opening keeps the thing, hands it to every part and then fits the height to
 * them. The buttons read the kept thing at the tap, so one set of listeners serves every opening.
 */
import type { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { LoginParams } from '@/core/start/LoginParams';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Tips from '../Tips.pkg';
import { addForTest } from './addForTest';
import { hasDetails, openDetails } from './openDetails';
import { useItem } from './useItem';

const FOOT = 32;

/** Explains one thing, and uses it when it lies in the bag. */
@OrvaneViewReg(UIConstEnum.itemTips, LayerType.tipsLayer)
export class ItemTips extends component<typeof Tips.ItemTips>('Tips', 'ItemTips') {
  #vo: ItemVo | EquipVo | null = null;

  override onConstruct(): void {
    this.list.useComp.btnUse.on(UIEvent.CLICK, this.#use, this);
    this.xqBtn.on(UIEvent.CLICK, () => this.#vo && openDetails(this.#vo));
    this.btn_test0.on(UIEvent.CLICK, () => this.#vo && addForTest(this.#vo, 100));
    this.btn_test1.on(UIEvent.CLICK, () => this.#vo && addForTest(this.#vo, 10_000));
  }

  open(vo: ItemVo | EquipVo): void {
    this.#vo = vo;
    const { isDebugModel } = LoginParams.gInst();
    this.btn_test0.visible = isDebugModel;
    this.btn_test1.visible = isDebugModel;
    this.xqBtn.visible = hasDetails(vo);
    const { descComp, goodsComp, numComp, wayComp, useComp, equipAttrComp } = this.list;
    // Each part gets the thing whatever its kind; TipsDescComp, for one, hides itself when it has
    // nothing to say.
    for (const part of [this.tipComp, descComp, goodsComp, numComp, wayComp, useComp, equipAttrComp]) {
      part.setData(vo);
    }
    // Must follow the loop, because the parts change their heights as they are filled.
    this.list.fit();
    this.height = this.list.y + this.list.height + FOOT;
  }

  #use(): void {
    const { numComp } = this.list;
    // Without a visible number field the count is null. For anything but an ItemVo useItem is not
    // called, and the tooltip stays open, as it does when useItem reports no success.
    const isDone = this.#vo instanceof ItemVo && useItem(this.#vo, numComp.visible ? numComp.count : null);
    if (isDone) ViewMgr.close(UIConstEnum.itemTips);
  }
}
