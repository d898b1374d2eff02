/*
 * Writes one or two attributes into a row, the right half being optional.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import type * as YuanShen from '../YuanShen.pkg';

type Gain = AttributeList[number];

/** Two attributes side by side. */
export class LianShenAttrItem extends component<typeof YuanShen.LianShenAttrItem>(
  'YuanShen',
  'LianShenAttrItem',
) {
  setData(left: Gain, right?: Gain): void {
    this.typeLb0.text = AttrNameConst.getAttrName(left[0]);
    this.attrLb0.text = AttrNameConst.getValByType(...left);
    // Without a right attribute both texts become undefined, so a row that is filled again does
    // not keep the earlier pair.
    this.typeLb1.text = right && AttrNameConst.getAttrName(right[0]);
    this.attrLb1.text = right && AttrNameConst.getValByType(...right);
  }
}
