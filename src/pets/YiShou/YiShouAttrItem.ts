/*
 * Fills one row of the attribute list with the names and formatted values of two attributes, for
 * the window that lists them all.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type * as YiShou from './YiShou.pkg';
import type { YiShouVo } from './YiShouVo';

/**
 * Both functions are called without their object, so they must not rely on this.
 */
const { getAttrName, getValByType } = AttrNameConst;

/** Two attributes side by side. */
export class YiShouAttrItem extends component<typeof YiShou.YiShouAttrItem>('YiShou', 'YiShouAttrItem') {
  setData({ attrMap }: YiShouVo, left: number, right: number, row: number): void {
    // Rows 0, 2 and 4 show the background and odd rows hide it, which makes stripes.
    this.bg.visible = row % 2 === 0;
    this.typeLb0.text = getAttrName(left);
    this.attrLb0.text = getValByType(left, attrMap[left]);
    this.typeLb1.text = getAttrName(right);
    this.attrLb1.text = getValByType(right, attrMap[right]);
  }
}
