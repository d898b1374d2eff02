/*
 * Fills one row with an attribute's icon, name and two values. Both values are formatted by the id
 * of the new one, so the caller must pair the same attribute; the former may be missing.
 */
import { getValByType } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import { showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as YaoLing from './YaoLing.pkg';

/** An attribute before and after a new star. */
export class YaoLingResultItem extends component<typeof YaoLing.YaoLingResultItem>(
  'YaoLing',
  'YaoLingResultItem',
) {
  setData(before: AttributeList[number] | undefined, [id, value]: AttributeList[number]): void {
    showAttribute(this.attrIcon, this.nameLb, id);
    this.numLb0.text = getValByType(id, before?.[1]);
    this.numLb1.text = getValByType(id, value);
  }
}
