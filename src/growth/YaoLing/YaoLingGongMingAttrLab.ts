/*
 * Writes one or two attributes into a line and picks the page for a star that is reached or still
 * ahead.
 */
import { getAttrName, getValByType } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import type * as YaoLing from './YaoLing.pkg';

/** One or two attributes of a star's resonance. */
export class YaoLingGongMingAttrLab extends component<typeof YaoLing.YaoLingGongMingAttrLab>(
  'YaoLing',
  'YaoLingGongMingAttrLab',
) {
  setData([first, second]: AttributeList, isReached: boolean): void {
    this.c1.selectedPage = isReached ? 'reached' : 'ahead';
    this.lab_attr1.text = first && getAttrName(first[0]);
    this.lab_value1.text = first && getValByType(...first);
    // A line with one attribute has no second, and both of these labels get undefined instead of
    // keeping an earlier text.
    this.lab_attr2.text = second && getAttrName(second[0]);
    this.lab_value2.text = second && getValByType(...second);
  }
}
