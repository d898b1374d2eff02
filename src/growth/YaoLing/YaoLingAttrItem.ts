/*
 * Fills one line of the list in YaoLingAttrTips with the names and values of two attributes. The
 * ids come as a pair, and the values are looked up in a map that the whole list shares.
 */
import { getAttrName, getValByType } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type * as YaoLing from './YaoLing.pkg';

/** Two attributes in a line. */
export class YaoLingAttrItem extends component<typeof YaoLing.YaoLingAttrItem>('YaoLing', 'YaoLingAttrItem') {
  setData(
    [first, second]: readonly [number, number],
    values: ReadonlyMap<number, number>,
    isShaded: boolean,
  ): void {
    this.bg.visible = isShaded;
    this.typeLb0.text = getAttrName(first);
    this.attrLb0.text = getValByType(first, values.get(first));
    this.typeLb1.text = getAttrName(second);
    this.attrLb1.text = getValByType(second, values.get(second));
  }
}
