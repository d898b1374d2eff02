/*
 * Shows the sum of what the spirits give, four main attributes on top and the pairs in a list
 * below. Opening it sends a request, and the answer arrives as an event that draws the same view
 * again with real numbers.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ATTRIBUTE_PAIRS } from '@/core/enums/attributes';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { AttrKeyValue } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

const { hp_max, att, phy_def, spell_def } = AttrNameConst;

/** What all spirits add up to. */
@OrvaneViewReg(UIConstEnum.yaoLingAttrTips, LayerType.tipsLayer)
export class YaoLingAttrTips extends component<typeof YaoLing.YaoLingAttrTips>('YaoLing', 'YaoLingAttrTips') {
  open(): void {
    // Draws zeros first, so that no totals of an earlier opening stay while the answer is on its
    // way.
    this.#draw([]);
    YaoLingCtrl.gInst().CS_23911();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yaoling_attr, this.#draw, this);
  }

  #draw(totals: readonly AttrKeyValue[]): void {
    const values = new Map(totals.map(({ attrKey, attrValue }) => [attrKey, attrValue]));
    const main = [this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3];
    // The order of the ids must match that of the labels above.
    [hp_max, att, phy_def, spell_def].forEach((id, index) => {
      const label = main[index];
      if (label) label.text = values.get(id) ?? 0;
    });
    // Every pair gets a row, even without a value; rows 0, 2, 4 are shaded.
    this.list.show(ATTRIBUTE_PAIRS, (row, ids, index) => row.setData(ids, values, index % 2 === 0));
  }
}
