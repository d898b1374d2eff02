/*
 * Fills a row with an attribute's icon and name and its two values, each put into text according
 * to the attribute's id.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as ChuiDiao from './ChuiDiao.pkg';

/** An attribute, now and after the next level. */
export class ChuiDiaoSjAttrItem extends component<typeof ChuiDiao.ChuiDiaoSjAttrItem>(
  'ChuiDiao',
  'ChuiDiaoSjAttrItem',
) {
  setData(id: number, now: number, next: number): void {
    showAttribute(this.icon, this.nameLb, id);
    this.nowLb.text = AttrNameConst.getValByType(id, now);
    this.nextLb.text = AttrNameConst.getValByType(id, next);
    // Equal values show no arrow, so a row without a gain has none.
    this.arrow.visible = next > now;
  }
}
