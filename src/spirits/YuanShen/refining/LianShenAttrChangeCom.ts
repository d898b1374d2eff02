/*
 * Fills one row of a comparison with the name of an attribute and its two values.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type * as YuanShen from '../YuanShen.pkg';

/** An attribute before and after. */
export class LianShenAttrChangeCom extends component<typeof YuanShen.LianShenAttrChangeCom>(
  'YuanShen',
  'LianShenAttrChangeCom',
) {
  setData(attribute: number, before: number, after: number): void {
    this.nameLb.text = AttrNameConst.getAttrName(attribute);
    // Both values pass through the same formatter with the same id, so the two sides read alike.
    this.leftLb.text = AttrNameConst.getValByType(attribute, before);
    this.rightLb.text = AttrNameConst.getValByType(attribute, after);
  }
}
