/*
 * Fills one row of the totals screen with two attributes. Name and value both go through
 * AttrNameConst, and the value is passed along with its id, so the kind of attribute can decide
 * how the number is written.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type * as LunarMasion from './LunarMasion.pkg';

interface Total {
  readonly id: number;
  readonly value: number;
}

/** Two attributes beside each other. */
export class LunarMasionAttrItem extends component<typeof LunarMasion.LunarMasionAttrItem>(
  'LunarMasion',
  'LunarMasionAttrItem',
) {
  setData(first: Total, second: Total): void {
    this.nameLb1.text = AttrNameConst.getAttrName(first.id);
    this.attrLb1.text = AttrNameConst.getValByType(first.id, first.value);
    this.nameLb2.text = AttrNameConst.getAttrName(second.id);
    this.attrLb2.text = AttrNameConst.getValByType(second.id, second.value);
  }
}
