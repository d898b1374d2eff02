import { AttrNameConst } from '@/core/enums/AttrNameConst';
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
/** Two to a line. */
const OTHERS = [
  [205, 206],
  [207, 208],
  [209, 210],
  [211, 212],
  [215, 216],
  [217, 218],
  [401, 402],
  [403, 404],
  [411, 412],
  [413, 414],
] as const;

/** What all spirits add up to. */
@OrvaneViewReg(UIConstEnum.yaoLingAttrTips, LayerType.tipsLayer)
export class YaoLingAttrTips extends component<typeof YaoLing.YaoLingAttrTips>('YaoLing', 'YaoLingAttrTips') {
  open(): void {
    this.#draw([]);
    YaoLingCtrl.gInst().CS_23911();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yaoling_attr, this.#draw, this);
  }

  #draw(totals: readonly AttrKeyValue[]): void {
    const values = new Map(totals.map(({ attrKey, attrValue }) => [attrKey, attrValue]));
    const main = [this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3];
    [hp_max, att, phy_def, spell_def].forEach((id, index) => {
      const label = main[index];
      if (label) label.text = values.get(id) ?? 0;
    });
    this.list.show(OTHERS, (row, ids, index) => row.setData(ids, values, index % 2 === 0));
  }
}
