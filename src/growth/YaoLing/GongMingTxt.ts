/*
 * Shows one attribute of a resonance twice, as it stands now and as the next level gives it.
 */
import { getValByType } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import { showAttribute } from '@/ui/widgets/growth/showAttribute';
import type * as YaoLing from './YaoLing.pkg';

type Attribute = AttributeList[number];

/** An attribute of a resonance, now and at its next level. */
export class GongMingTxt extends component<typeof YaoLing.GongMingTxt>('YaoLing', 'GongMingTxt') {
  setData(now: Attribute | undefined, next: Attribute | undefined): void {
    // Below the first level now is missing, so the attribute comes from next.
    const [id = 0] = now ?? next ?? [];
    showAttribute(this.attrIcon0, this.nameLb0, id);
    showAttribute(this.attrIcon1, this.nameLb1, next?.[0] ?? id);
    this.numLb0.text = getValByType(id, now?.[1]);
    // Without a next level the second number says that the top is reached.
    this.numLb1.text = next ? getValByType(...next) : '已满级';
  }
}
