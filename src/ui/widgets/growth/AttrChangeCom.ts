/*
 * Shows an attribute's value before and after a change, with a mark when it has risen.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type * as Fabao from '../Fabao.pkg';

const { hp_max, att, phy_def, spell_def } = AttrNameConst;
/**
 * The place in this list is the page of c1, so the order must match the layout.
 */
const PAGES: readonly number[] = [hp_max, att, phy_def, spell_def];

export interface AttributeChange {
  /** The attribute's id. */
  readonly index: number;
  readonly left: number;
  readonly right: number;
}

/** An attribute before and after. */
export class AttrChangeCom extends component<typeof Fabao.AttrChangeCom>('Fabao', 'AttrChangeCom') {
  setData({ index, left, right }: AttributeChange): void {
    // For other attributes indexOf would give -1, which is no page.
    if (PAGES.includes(index)) this.c1.selectedIndex = PAGES.indexOf(index);
    this.leftLb.text = left;
    this.rightLb.text = right;
    this.upImg.visible = right > left;
  }
}
