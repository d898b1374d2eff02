/*
 * Shows a pet's four main attributes as labels and the remaining pairs as list rows. Both parts
 * read the attrMap of the same pet.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ATTRIBUTE_PAIRS } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YiShou from './YiShou.pkg';
import type { YiShouVo } from './YiShouVo';

/** All attributes of a pet. */
@OrvaneViewReg(UIConstEnum.yishou_attr_look, LayerType.tipsLayer)
export class YiShouAttrTips extends component<typeof YiShou.YiShouAttrTips>('YiShou', 'YiShouAttrTips') {
  open(vo: YiShouVo): void {
    const { hp_max, att, phy_def, spell_def } = AttrNameConst;
    // These values are written as they are, so 1234 reads 1234; the rows below format theirs by
    // attribute.
    this.attrLb0.text = vo.attrMap[hp_max];
    this.attrLb1.text = vo.attrMap[att];
    this.attrLb2.text = vo.attrMap[phy_def];
    this.attrLb3.text = vo.attrMap[spell_def];
    // The index is passed on because the row picks its stripe by it.
    this.list.show(ATTRIBUTE_PAIRS, (row, [left, right], index) => row.setData(vo, left, right, index));
  }
}
